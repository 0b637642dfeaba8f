import { biometricsFeature } from '#/auth/biometrics/feature';
import { forgotPasscodeFeature } from '#/auth/forgotPasscode/feature';
import { historyFeature } from '#/auth/history/feature';
import { identityFeature } from '#/auth/identity/feature';
import { loginFeature } from '#/auth/login/feature';
import { rebindingFeature } from '#/auth/rebinding/feature';
import { selfieFeature } from '#/auth/selfie/feature';
import { stepUpFeature } from '#/auth/stepUp/feature';
import { errorPagesFeature } from '#/components/errorPages/feature';
import { coreFeature } from '#/core/feature';
import type { Feature } from '#/core/features/feature';
import { accountsFeature } from '#/screens/accounts/feature';
import { cardsFeature } from '#/screens/cards/feature';
import { callsFeature } from '#/screens/contactService/calls/feature';
import { dashboardFeature } from '#/screens/dashboard/feature';
import { discoverFeature } from '#/screens/discover/feature';
import { insuranceFeature } from '#/screens/insurance/feature';
import { investmentsFeature } from '#/screens/investments/feature';
import { notificationsFeature } from '#/screens/notifications/feature';
import { onboardingFeature } from '#/screens/onboarding/feature';
import { paymentsFeature } from '#/screens/payments/feature';
import { rewardsFeature } from '#/screens/rewards/feature';
import { profileFeature } from '#/screens/settings/profile/feature';
import { linksFeature } from './links/feature';
import { loggedInFeature } from './loggedIn/feature';
import { plannedRoutes } from './plannedRoutes';

export const features: readonly Feature[] = [
  // One line for each feature.
  coreFeature,
  linksFeature,
  errorPagesFeature,
  identityFeature,
  loginFeature,
  rebindingFeature,
  forgotPasscodeFeature,
  stepUpFeature,
  selfieFeature,
  callsFeature,
  biometricsFeature,
  historyFeature,
  onboardingFeature,
  dashboardFeature,
  accountsFeature,
  cardsFeature,
  discoverFeature,
  insuranceFeature,
  investmentsFeature,
  notificationsFeature,
  paymentsFeature,
  rewardsFeature,
  profileFeature,
  loggedInFeature,
  plannedRoutes,
];
