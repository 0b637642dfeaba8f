/*
 * Sums up the purchases about to be split: what they are, their total and, where it applies, how
 * much of it is marked as paid back.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ActivityIcon } from '#/domain/activities/rows/ActivityIcon';
import { type Selection, totalOf } from './selection';

export function SelectionSummary({ selection }: { selection: Selection }) {
  const t = useTranslation();
  // A single purchase is shown with its own icon and name. Several, or none, fall through to the
  // text with a count.
  const only = selection.length === 1 ? selection[0] : undefined;
  // These purchases still count in the large total, which is taken from the whole selection. This
  // second figure only feeds the note below it, which is left out at zero.
  const paidBack = totalOf(selection.filter(({ isPaidBack }) => isPaidBack));
  return (
    <View style={styles.summary}>
      {only && <ActivityIcon categoryId={only.category} merchantLogoId={only.merchantLogo} />}
      <Text type="Label1LightGrey700" textAlign="center">
        {only?.name ?? t('loanOnCard.splitPurchase.purchases', { count: selection.length })}
      </Text>
      <Amount amount={totalOf(selection)} fontSize="l" currencyLabel={CurrencyCode.HKD} />
      {paidBack > 0 && (
        <Text type="Label2LightGrey700" textAlign="center">
          {t('loanOnCard.splitPurchase.paidBack', { amount: amountWithCurrency(paidBack, CurrencyCode.HKD) })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ summary: { alignItems: 'center', gap: Spacings.XS } });
