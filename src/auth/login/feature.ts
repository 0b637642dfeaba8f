import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import { depositsReducer } from '#/domain/accounts/depositsSlice';
import { creditReducer } from '#/domain/credit/creditSlice';
import { customerReducer } from '#/domain/customer/customerSlice';
import { offboardingReducer } from '#/domain/offboarding/offboardingSlice';
import { prepareLogin } from './prepareLogin';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    LoginScreen: undefined;
    PreLoginMarketingScreen: undefined;
    DevLogin: undefined;
  }
}

const loadScreens = async () => (await import('./screens')).screens;
const stacks = ['LoginStack'] as const;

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
  onStartUp: async () => prepareLogin(),
  stacks: { LoginStack: async () => (await loadScreens()).LoginStack },
  routes: {
    ...routesOf(loadScreens, { LoginScreen: { stacks }, PreLoginMarketingScreen: { stacks } }),
    // Written out, so that the bundler leaves the screen out of a production build.
    ...(process.env.EXPO_PUBLIC_APP_ENV !== 'prod' && {
      DevLogin: {
        load: async () => (await import('./devLogin/DevLoginScreen')).DevLoginScreen,
        stacks: ['Welcome', 'LoginStack'],
      },
    }),
  },
};
