import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { LoanEstimate } from './LoanEstimate';
import { OnboardingLoanEstimationCalculator } from './OnboardingLoanEstimationCalculator';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { StyleSheet, View } from 'react-native';
import { Theme } from '#/designKit/theme/Theme';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { getStartingValues } from './startingValues';
import { useGetCashLoanOnboardingInitialValuesQuery } from './loan.generated';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useStartBack } from '../start/useStartBack';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';

export function OnboardingLoanEstimationCalculatorScreen() {
  const goBack = useStartBack(useIsStepBusy());
  const { data, error, refetch } = useGetCashLoanOnboardingInitialValuesQuery({
    context: { allowRequestWithoutAuth: true },
  });

  return (
    <View style={styles.page}>
      <SafeLinearGradient useAngle angle={165} colors={Gradients.Main.BrandDebit} style={StyleSheet.absoluteFill} />
      <TopNavBar isTransparent theme="light" leftComponent={{ icon: 'chevronBack', onPress: goBack }} />
      {data ? (
        <OnboardingLoanEstimationCalculator {...getStartingValues(data.cashLoanOnboardingInitialValues)} />
      ) : (
        <View style={styles.placeholder}>
          {error ? <ErrorBlock imageSize="MODULE" onRetryPress={() => refetch()} /> : <LoanEstimate estimate={undefined} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  placeholder: {
    margin: Spacings.L,
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
