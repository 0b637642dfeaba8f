/*
 * Lays out the terms of one loan offer as a card, from the amount and a possible reward down to
 * the total to repay. The offer is passed in by the caller, and the loan type derived from it
 * decides the heading and the key facts link. What follows depends on the caller, who may allow a
 * look at other terms, and on the credit boost, which is looked up by product type.
 */
import './texts';
import '../common/texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { inHkd } from '#/components/numbers/inHkd';
import { floatToPercentage } from '#/components/numbers/percentages';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCreditBoost } from '#/domain/loans/boost/useCreditBoost';
import { LoanType } from '#/domain/loans/loanTypes';
import { CreditBoostLink } from '../common/boost/CreditBoostLink';
import { KeyFactsLink } from '../common/legal/KeyFactsLink';
import { LoanOfferPromotion } from './LoanOfferPromotion';
import { MoreTenorOptionButton, VerticalDivider } from './offerParts';
import type { LoanOfferFragment } from './offers.generated';
import { mapLoanType } from './useLoanOfferScreenData';

/**
 * `flex: 1` in both cells splits the row evenly around the divider, and a long value wraps,
 * centred, within its half.
 */
function Cell({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.cell}>
      <Text type="Label2LightGrey700">{label}</Text>
      <Text type="H4BoldBlack" textAlign="center">
        {value}
      </Text>
    </View>
  );
}

export function LoanOnCardLoanOffer({
  loanOffer,
  onMoreOptions,
}: {
  loanOffer: LoanOfferFragment;
  /**
   * The button for other terms appears only when this is given; the offer screen leaves it out
   * while the offer can't be taken.
   */
  onMoreOptions?: () => void;
}) {
  const t = useTranslation();
  const { principal, pricing } = loanOffer;
  // `isLoanWithBoostTaken` is asked about the total repayment, not the principal: for 10,000
  // borrowed and 10,600 to repay, it gets 10,600. `creditBoostData` may still be missing when the
  // link is drawn, hence the optional access there.
  const { creditBoostData, isLoanWithBoostTaken } = useCreditBoost(loanOffer.productType);
  // `LOAN_TYPES` has an entry for each product type that it was compiled with, so the fallback
  // serves a value outside the table at run time, such as one newly added to the schema. It then
  // reads as a cash loan.
  const loanType = mapLoanType(loanOffer.productType) ?? LoanType.CASH;
  return (
    <View style={styles.card}>
      <View style={styles.amount}>
        <Text type="Label1LightGrey700" textAlign="center">
          {t(loanType === LoanType.TOP_UP ? 'loanOnCard.offer.topUp' : 'loanOnCard.offer.cash')}
        </Text>
        <Amount amount={principal} fontSize="l" currencyLabel={CurrencyCode.HKD} />
      </View>
      <LoanOfferPromotion pricing={pricing} />
      <View style={styles.box}>
        <View style={styles.mainRow}>
          <Cell label={t('loanOnCard.tenor')} value={t('loanOnCard.months', { tenor: pricing.tenor })} />
          <VerticalDivider />
          <Cell label={t('loanOnCard.montlyPayment')} value={inHkd(pricing.monthlyRepaymentAmount)} />
        </View>
        <Divider />
        <KeyValueField keyTitle={t('loanOnCard.apr')} value={floatToPercentage(pricing.apr)} />
        <KeyValueField keyTitle={t('loanOnCard.totalRepayment')} value={inHkd(pricing.totalRepaymentAmount)} />
      </View>
      {onMoreOptions && <MoreTenorOptionButton onPress={onMoreOptions} />}
      <KeyFactsLink loanType={loanType} />
      {isLoanWithBoostTaken(pricing.totalRepaymentAmount) && (
        <CreditBoostLink figures={creditBoostData?.getLoanAboveLineByAccountId} isTaken style={styles.boost} />
      )}
    </View>
  );
}

/**
 * The card spaces its children with `gap`, so a part that isn't rendered leaves no hole.
 */
const styles = StyleSheet.create({
  card: { gap: Spacings.SM, paddingTop: Spacings.M, paddingHorizontal: Spacings.L },
  amount: { alignItems: 'center' },
  box: {
    gap: Spacings.SM,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Spacings.L,
  },
  mainRow: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: Spacings.XXS },
  boost: { backgroundColor: 'transparent' },
});
