import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    UpdateBiometricScreen: undefined;
    VideoActionSteppupDemoScreen: undefined;
  }
}

export const biometricsFeature: Feature = {
  name: 'biometrics',
  routes: {
    UpdateBiometricScreen: { load: async () => (await import('./UpdateBiometricScreen')).UpdateBiometricScreen },
    // Written out, so that the bundler leaves the screen out of a production build.
    ...(process.env.EXPO_PUBLIC_APP_ENV !== 'prod' && {
      VideoActionSteppupDemoScreen: {
        load: async () => (await import('./videoDemo/VideoActionSteppupDemoScreen')).VideoActionSteppupDemoScreen,
      },
    }),
  },
};
