/*
 * Draws one row of an offer's transaction list: an icon, then the merchant with the date and a
 * status pill, and at the right the reward above the purchase amount. The status decides what
 * varies between rows: it picks the pill, and a failed adjustment loses its reward line. The data
 * comes in as props, so the row neither loads nor keeps a transaction itself.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { amountWithCurrency } from '#/components/numbers/money';
import { MastercardAdjustmentStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { useOfferEligibleTransactions } from '../scheme/schemeOffers';
import { getPillSpecFromStatus } from './getPillSpecFromStatus';

/**
 * Derived from what the hook returns, so a change to the shape of a transaction there surfaces
 * here as a type error.
 */
type Transaction = ReturnType<typeof useOfferEligibleTransactions>['transactions'][number];

const ICON_SIZE = 24;

/** A purchase that counts for an offer, with what it earns. */
export function EligibleTransaction({ merchant, amount, reward, status, transactionDateTime }: Transaction) {
  const t = useTranslation();
  const calendar = useDayjsi18n();
  // Undefined when the table has no entry for the status. Such a row has no pill but still shows
  // its reward, because only Failed hides that line.
  const pill = getPillSpecFromStatus(status);
  return (
    <View style={transactionItemStyles.row}>
      <View style={transactionItemStyles.icon}>
        <Icon name="shopping" size={ICON_SIZE} color={Colors.Primary.white} />
      </View>
      <View style={transactionItemStyles.name}>
        <Text type="Label1MediumBlack">{merchant}</Text>
        <Text type="Label2LightGrey700">{calendar.getLocalisedFormat('dayMonthYear', transactionDateTime)}</Text>
        {pill && <Pill type={pill.pillType} text={t(`rewards.schemeOffer.status.${pill.key}`)} />}
      </View>
      <View style={transactionItemStyles.amounts}>
        {status !== MastercardAdjustmentStatus.Failed && (
          <Text type="Label1BoldBlack" hasTabularFigures>
            +{amountWithCurrency(reward, 'HKD')}
          </Text>
        )}
        <Text type="Label2LightGrey700" hasTabularFigures>
          {amountWithCurrency(amount, 'HKD')}
        </Text>
      </View>
    </View>
  );
}

const transactionItemStyles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 18,
    paddingVertical: Spacings.S,
    borderBottomWidth: 1,
    borderBottomColor: Colors.Supporting.grey200,
  },
  icon: { padding: Spacings.S, borderRadius: 40, backgroundColor: Colors.SpendingCategories.Shopping },
  name: { flex: 1, gap: Spacings.XXS },
  amounts: { alignItems: 'flex-end', gap: Spacings.XXS },
});
