import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { OffboardingSuccessScreen, OffboardingWelcomeBackScreen } from './endScreens';
import { OffboardingFlow } from './OffboardingFlow';
import { OffboardingCashbackConfirmation } from './steps/OffboardingCashbackConfirmation';

function OffboardingStack() {
  return <FeatureStack name={Routes.OffboardingStack} initialRouteName={Routes.Offboarding} />;
}

export const screens = {
  OffboardingStack,
  Offboarding: OffboardingFlow,
  OffboardingCashbackConfirmation: OffboardingCashbackConfirmation,
  OffboardingSuccess: OffboardingSuccessScreen,
  OffboardingWelcomeBack: OffboardingWelcomeBackScreen,
};
