/*
 * Ties the post-onboarding screen into navigation: a stack that starts on it, and a screens object
 * whose keys are the component names.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { InsurancePostOnboardingScreen } from './InsurancePostOnboardingScreen';

export function InsurancePostOnboardingStack() {
  return (
    <FeatureStack name={Routes.InsurancePostOnboardingStack} initialRouteName={Routes.InsurancePostOnboardingScreen} />
  );
}

export const screens = { InsurancePostOnboardingStack, InsurancePostOnboardingScreen };
