/*
 * Lets the applicant choose an amount and a term for an instalment loan and shows what they cost.
 * The allowed range is loaded first, then the amount is checked against it, and only a complete
 * and valid choice is priced. Amount and term live in the application's context rather than in
 * this component, and the price joins them there when the applicant moves on.
 */
import '../texts';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  usePersonalLoanCalculatorInputRangeUseCase,
  usePersonalLoanPricingUseCase,
} from '../../common/calculator/calculatorUseCases';
import { useAmountError } from '../../common/calculator/useAmountError';
import { PersonalLoanType } from '../../common/personalLoanEnums';
import { PersonalInstalmentLoanApplicationDataContext } from '../frame/contexts';
import { InstalmentStep, PersonalInstalmentLoanUserInputTemplate } from '../frame/InstalmentStep';
import {
  PersonalInstalmentLoanApplicationLoanCalculatorAmountInput,
  PersonalInstalmentLoanApplicationLoanCalculatorTenorInput,
} from './calculatorInputs';
import { PersonalInstalmentLoanApplicationLoanCalculatorPricing } from './PersonalInstalmentLoanApplicationLoanCalculatorPricing';

const loanType = PersonalLoanType.INSTALMENT_LOAN;

export function PersonalInstalmentLoanApplicationCalculatorScreen() {
  const t = useTranslation();
  const { amount, setAmount, tenor, setTenor, setPricingData } = use(PersonalInstalmentLoanApplicationDataContext);
  const { data: range, hasError, refetch } = usePersonalLoanCalculatorInputRangeUseCase(loanType);
  const amountError = useAmountError(amount, range);
  // Stays undefined until the range is loaded, both values are set and the amount has no error. An
  // amount of 0 counts as not set. For example, 50,000 over 24 months passes if the range allows
  // it, but clearing the amount undoes the choice at once.
  const choice = range && amount && tenor && !amountError ? { amount, tenor } : undefined;
  // Hooks can't be called conditionally, so the query is always set up and skipped while there is
  // no choice. Spreading undefined adds nothing, so amount and term are then simply absent.
  const pricing = usePersonalLoanPricingUseCase({ ...choice, loanType, skip: !choice });

  // The price is stored before the move, so that the context already holds it when the next screen
  // opens. The button is disabled while there is no price, so a press always has one to store.
  function next() {
    setPricingData(pricing.data);
    NavigationService.navigateWithParams(Routes.PersonalInstalmentLoanApplicationLoanPurposeScreen);
  }

  // This return has to stay below the hooks, or their number would change between renders. Without
  // a range there is nothing to check an amount against, so the inputs wait behind the wheel, or
  // behind an error that offers another try.
  if (!range) {
    return (
      <InstalmentStep>{hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />}</InstalmentStep>
    );
  }
  return (
    <PersonalInstalmentLoanUserInputTemplate
      title={t('personalLoan.topup.application.calculator.title')}
      primaryBtn={{ label: t('personalLoan.topup.application.next'), isDisabled: !pricing.data, onPress: next }}
    >
      <PersonalInstalmentLoanApplicationLoanCalculatorAmountInput
        amount={amount}
        setAmount={setAmount}
        amountError={amountError}
        amountRange={range}
      />
      <PersonalInstalmentLoanApplicationLoanCalculatorTenorInput
        tenors={range.tenors}
        selectedTenor={tenor}
        setTenor={setTenor}
      />
      {choice && (
        <View style={styles.pricing}>
          <PersonalInstalmentLoanApplicationLoanCalculatorPricing loanType={loanType} {...choice} pricing={pricing} />
        </View>
      )}
    </PersonalInstalmentLoanUserInputTemplate>
  );
}

const styles = StyleSheet.create({ pricing: { paddingHorizontal: Spacings.L, paddingTop: Spacings.M } });
