import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { floatToPercent, floatToPercentage } from '#/components/numbers/percentages';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import type { LoanType } from '#/domain/loans/loanTypes';
import type { LoanPricingFragment } from '../pricing/pricing.generated';
import { LoanConfirmationDetails, type LoanConfirmationKeyValue } from './LoanConfirmationDetails';
import { LoanConfirmationHeader, type LoanConfirmationHeaderProps } from './LoanConfirmationHeader';
import { LoanConfirmationWhatHappenNext } from './LoanConfirmationWhatHappenNext';

const PAY_OUT = {
  CASH: 'cash',
  TOP_UP: 'topUp',
  SPLIT_PURCHASE: 'split',
  SPLIT_STATEMENT: 'split',
  BALANCE_TRANSFER: 'transfer',
  PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER: 'transfer',
} as const satisfies Record<LoanType, string>;

function keyValuesOf(t: TranslationFunction, pricing: LoanPricingFragment): LoanConfirmationKeyValue[] {
  const { tenor, initialFee, promotionDetails } = pricing;
  const reward = promotionDetails?.maxRebateAmount ?? 0;
  const rates = { apr: floatToPercentage(pricing.apr), rate: floatToPercent(pricing.interestRate) };
  const rows: (LoanConfirmationKeyValue | false)[] = [
    {
      iconName: 'date',
      description: t('loanOnCard.confirmation.details.monthly', {
        amount: inHkd(pricing.monthlyRepaymentAmount),
        tenor,
      }),
    },
    { iconName: 'calculator', description: t('loanOnCard.confirmation.details.rate', rates) },
    initialFee > 0 && {
      iconName: 'feesCharges',
      description: t('loanOnCard.confirmation.details.fee', { amount: inHkd(initialFee) }),
    },
    {
      iconName: 'cashLoan',
      description: t('loanOnCard.confirmation.details.total', { amount: inHkd(pricing.totalRepaymentAmount) }),
    },
    reward > 0 && {
      iconName: 'rewards',
      description: t('loanOnCard.confirmation.details.reward', { amount: inHkd(reward) }),
    },
  ];
  return rows.filter((row) => row !== false);
}

type Props = Omit<LoanConfirmationHeaderProps, 'tenor'> & {
  pricing: LoanPricingFragment;
  /** Rows of the kind's own, after those of the price. */
  extraKeyValues?: readonly LoanConfirmationKeyValue[];
  banner?: ReactNode;
  isSubmitting: boolean;
  onConfirm: () => void;
};

export function LoanOnCardConfirmation({
  pricing,
  extraKeyValues = [],
  banner,
  isSubmitting,
  onConfirm,
  ...header
}: Props) {
  const t = useTranslation();
  const whatHapensNextList = [
    { title: t('loanOnCard.confirmation.whatHappensNext.decision') },
    { title: t(`loanOnCard.confirmation.whatHappensNext.${PAY_OUT[header.loanType]}`) },
    { title: t('loanOnCard.confirmation.whatHappensNext.instalments'), isLast: true },
  ];
  return (
    <LoanStepPage
      primaryBtn={{ label: t('loanOnCard.confirmation.submit'), isLoading: isSubmitting, onPress: onConfirm }}
    >
      <View style={styles.content}>
        <LoanConfirmationHeader {...header} tenor={pricing.tenor} />
        <LoanConfirmationDetails loanConfirmationKeyValues={[...keyValuesOf(t, pricing), ...extraKeyValues]} />
        {banner && <View style={styles.banner}>{banner}</View>}
        <Divider my="M" />
        <LoanConfirmationWhatHappenNext whatHapensNextList={whatHapensNextList} />
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Spacings.L, paddingHorizontal: Spacings.L },
  banner: { marginTop: Spacings.S },
});
