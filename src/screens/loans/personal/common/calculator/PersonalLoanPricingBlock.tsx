/*
 * Shows the price of a loan, or an error box with a retry button when pricing failed. The parent
 * runs the pricing hook and passes its whole result in, so this block reads the data and calls
 * refetch but starts no query of its own on mount. The bare imports run the text modules for their
 * side effects.
 */
import '../texts';
import '#/screens/loans/common/calculator/texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanIllustrationAnimated } from '#/screens/loans/common/calculator/LoanIllustrationAnimated';
import { LoanPill } from '#/screens/loans/common/LoanPill';
import type { PersonalLoanType } from '../personalLoanEnums';
import type { usePersonalLoanPricingRepository } from './calculatorRepositories';

type Props = {
  loanType: PersonalLoanType;
  amount: number;
  tenor: number;
  /**
   * Typed from the repository hook, so changes to what that hook returns show up here as type
   * errors.
   */
  pricing: ReturnType<typeof usePersonalLoanPricingRepository>;
};

/** What an amount and a term cost. Without side margins. */
export function PersonalLoanPricingBlock({ loanType, amount, tenor, pricing }: Props) {
  const t = useTranslation();
  // Shared by the monthly instalment and the pill below it. It passes the loan's inputs, not the
  // price already loaded.
  const showSchedule = () =>
    NavigationService.navigateWithParams(Routes.PersonalLoanSimulatedRepaymentScheduleScreen, {
      loanType,
      amount,
      tenor,
    });

  // An error replaces both the illustration and the schedule link, even if data is present.
  if (pricing.hasError) {
    return (
      <InsightsBox
        isVisible
        description={t('loanOnCard.cashloc.calculator.priceError')}
        primaryBtn={{ label: t('common.tryAgain'), onPress: pricing.refetch }}
      />
    );
  }
  return (
    <View style={styles.block}>
      <LoanIllustrationAnimated principal={amount} pricing={pricing.data} onPressMonthlyInstalment={showSchedule} />
      <LoanPill text={t('personalLoan.repaymentSchedule')} onPress={showSchedule} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: Spacings.M } });
