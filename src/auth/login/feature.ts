import type { Feature } from '#/core/features/feature';
import { creditReducer } from '#/store/credit/creditSlice';
import { customerReducer } from '#/store/customer/customerSlice';
import { depositsReducer } from '#/store/deposits/depositsSlice';
import { offboardingReducer } from '#/store/offboarding/offboardingSlice';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    LoginScreen: undefined;
    PreLoginMarketingScreen: undefined;
    DevLogin: undefined;
  }
}

export const loginFeature: Feature = {
  name: 'login',
  // The slices that a login fills.
  reducers: {
    customer: customerReducer,
    deposits: depositsReducer,
    credit: creditReducer,
    offboarding: offboardingReducer,
  },
  keepsStateAtLogout: ['customer'],
  onStartUp: async () => (await import('./prepareLogin')).prepareLogin(),
  stacks: { LoginStack: async () => (await import('./LoginStack')).LoginStack },
  routes: {
    LoginScreen: { load: async () => (await import('./LoginScreen')).LoginScreen, stacks: ['LoginStack'] },
    PreLoginMarketingScreen: {
      load: async () => (await import('./landing/PreLoginMarketingScreen')).PreLoginMarketingScreen,
      stacks: ['LoginStack'],
    },
    // Written out, so that the bundler leaves the screen out of a production build.
    ...(process.env.EXPO_PUBLIC_APP_ENV !== 'prod' && {
      DevLogin: {
        load: async () => (await import('./devLogin/DevLoginScreen')).DevLoginScreen,
        stacks: ['Welcome', 'LoginStack'],
      },
    }),
  },
};
