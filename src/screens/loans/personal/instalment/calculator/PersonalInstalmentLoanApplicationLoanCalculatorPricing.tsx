/*
 * Shows the cost of a chosen amount and term, or a retry when pricing has failed. The caller owns
 * the query and passes in its whole state, so this component fetches nothing itself. The monthly
 * instalment and the pill both open the simulated repayment schedule for the same choice.
 */
import '../../common/texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanIllustrationAnimated } from '../../../common/calculator/LoanIllustrationAnimated';
import { PriceFailure } from '../../../common/calculator/priceParts';
import { LoanPill } from '../../../common/LoanPill';
import type { usePersonalLoanPricingUseCase } from '../../common/calculator/calculatorUseCases';
import type { PersonalLoanType } from '../../common/personalLoanEnums';

type Props = {
  loanType: PersonalLoanType;
  amount: number;
  tenor: number;
  /**
   * Typed from the hook's own result, so a change there shows up here at compile time.
   */
  pricing: ReturnType<typeof usePersonalLoanPricingUseCase>;
};

/** What an amount and a term cost. Without side margins. */
export function PersonalInstalmentLoanApplicationLoanCalculatorPricing({ loanType, amount, tenor, pricing }: Props) {
  const t = useTranslation();
  // Sends the loan type, amount and term on as plain values, and the schedule screen runs its own
  // query with them. It needs nothing from the price, so it works before the price has arrived.
  const showSchedule = () =>
    NavigationService.navigateWithParams(Routes.PersonalLoanSimulatedRepaymentScheduleScreen, {
      loanType,
      amount,
      tenor,
    });

  // A failure replaces the whole block, including the way to the schedule, so no older figures
  // stand beside the error.
  if (pricing.hasError) return <PriceFailure onRetry={pricing.refetch} />;
  // The data may still be missing here while the price loads. The illustration is rendered even so
  // and stays mounted when the figures come in.
  return (
    <View style={styles.block}>
      <LoanIllustrationAnimated principal={amount} pricing={pricing.data} onPressMonthlyInstalment={showSchedule} />
      <LoanPill text={t('personalLoan.repaymentSchedule')} onPress={showSchedule} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: Spacings.M } });
