import { identityFeature } from '#/auth/identity/feature';
import { loginFeature } from '#/auth/login/feature';
import { rebindingFeature } from '#/auth/rebinding/feature';
import { errorPagesFeature } from '#/components/errorPages/feature';
import { coreFeature } from '#/core/feature';
import type { Feature } from '#/core/features/feature';
import { discoverFeature } from '#/screens/discover/feature';
import { insuranceFeature } from '#/screens/insurance/feature';
import { onboardingFeature } from '#/screens/onboarding/feature';
import { paymentsFeature } from '#/screens/payments/feature';
import { rewardsFeature } from '#/screens/rewards/feature';
import { profileFeature } from '#/screens/settings/profile/feature';
import { plannedRoutes } from './plannedRoutes';
import { startUpFeature } from './startUp/feature';

export const features: readonly Feature[] = [
  // One line for each feature.
  coreFeature,
  startUpFeature,
  errorPagesFeature,
  identityFeature,
  loginFeature,
  rebindingFeature,
  onboardingFeature,
  discoverFeature,
  insuranceFeature,
  paymentsFeature,
  rewardsFeature,
  profileFeature,
  plannedRoutes,
];
