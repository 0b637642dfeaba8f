import { forgotPasscodeFeature } from '#/auth/forgotPasscode/feature';
import { identityFeature } from '#/auth/identity/feature';
import { loginFeature } from '#/auth/login/feature';
import { rebindingFeature } from '#/auth/rebinding/feature';
import { stepUpFeature } from '#/auth/stepUp/feature';
import { errorPagesFeature } from '#/components/errorPages/feature';
import { coreFeature } from '#/core/feature';
import type { Feature } from '#/core/features/feature';
import { callsFeature } from '#/screens/contactService/calls/feature';
import { onboardingFeature } from '#/screens/onboarding/feature';
import { linksFeature } from './links/feature';

/** What the app needs before a login. Every start pays for these, so a new feature belongs in `features.ts`. */
export const startFeatures: readonly Feature[] = [
  coreFeature,
  linksFeature,
  errorPagesFeature,
  identityFeature,
  loginFeature,
  rebindingFeature,
  forgotPasscodeFeature,
  stepUpFeature,
  callsFeature,
  onboardingFeature,
];
