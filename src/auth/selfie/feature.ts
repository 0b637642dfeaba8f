import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    SelfieSetupScreen: undefined;
  }
}

export const selfieFeature: Feature = {
  name: 'selfie',
  routes: {
    SelfieSetupScreen: {
      load: async () => (await import('./setUp/SelfieSetupScreen')).SelfieSetupScreen,
      // Taking up the loan of the sign-up may need a security check, which leads here.
      stacks: ['LoggedInStack', 'LoanPostOnboardingStack'],
    },
  },
};
