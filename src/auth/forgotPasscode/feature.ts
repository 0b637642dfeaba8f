/*
 * Registers the passcode reset flow as a feature: its screen and the actions behind its selfie
 * journey are imported when their loaders run, not at start-up.
 */
import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    ForgotPasscode: undefined;
  }
}

export const forgotPasscodeFeature: Feature = {
  name: 'forgotPasscode',
  routes: {
    ForgotPasscode: {
      load: async () => (await import('./ForgotPasscodeScreen')).ForgotPasscodeScreen,
      stacks: ['LoginStack'],
    },
  },
  selfieJourneys: { FORGOT_PASSCODE: async () => (await import('./actions')).startForgotPasswordSelfieVerification },
};
