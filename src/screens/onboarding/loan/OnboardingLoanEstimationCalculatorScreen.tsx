/*
 * Loads the starting values for the loan calculator and frames it with the gradient and the back
 * button. Until they arrive, the page shows the skeleton of `LoanEstimate`, or an error with a
 * retry. `getStartingValues` turns the answer into the calculator's props.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useStartBack } from '../start/useStartBack';
import { LoanEstimate } from './LoanEstimate';
import { useGetCashLoanOnboardingInitialValuesQuery } from './loan.generated';
import { OnboardingLoanEstimationCalculator } from './OnboardingLoanEstimationCalculator';
import { getStartingValues } from './startingValues';

export function OnboardingLoanEstimationCalculatorScreen() {
  // The busy flag of the running step is passed on to the back handling.
  const goBack = useStartBack(useIsStepBusy());
  // The flag travels in Apollo's request context and is no query variable. The estimate query
  // sends the same one.
  const { data, error, refetch } = useGetCashLoanOnboardingInitialValuesQuery({
    context: { allowRequestWithoutAuth: true },
  });

  // The calculator mounts only with data, which its initial state relies on. Data is tested before
  // the error, so a failed later request does not remove a calculator in use.
  return (
    <View style={styles.page}>
      <SafeLinearGradient useAngle angle={165} colors={Gradients.Main.BrandDebit} style={StyleSheet.absoluteFill} />
      <TopNavBar isTransparent theme="light" leftComponent={{ icon: 'chevronBack', onPress: goBack }} />
      {data ? (
        <OnboardingLoanEstimationCalculator {...getStartingValues(data.cashLoanOnboardingInitialValues)} />
      ) : (
        <View style={styles.placeholder}>
          {error ? (
            <ErrorBlock imageSize="MODULE" onRetryPress={() => refetch()} />
          ) : (
            <LoanEstimate estimate={undefined} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The page clips its content, so the calculator's sheet can't be drawn outside it while it is
 * shifted.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  placeholder: {
    margin: Spacings.L,
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
