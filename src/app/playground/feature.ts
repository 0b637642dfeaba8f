/*
 * Adds the playground screens to the app's navigation: the type part gives the name and parameters
 * of each screen, and the value part tells how to load it. Screens come in through dynamic
 * import(), so their modules are fetched when a load function runs, not when this feature is read.
 * routesOf lets the kit screens share one import, and likewise the lending screens. The two
 * parameter types are imported as types only and pull in no screen code.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { InsurancePlaygroundComponent } from './insurance/InsurancePlaygroundComponent';
import type { InvestmentDemo } from './investments/InvestmentPlaygroundScreen';

/**
 * Interface merging joins these names to the shared RouteParams, so a new screen needs an entry
 * here and one in routes below. A plain undefined means that the screen takes no parameters.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    LoginDevScreen: undefined;
    AmountPlaygroundScreen: undefined;
    BackgroundBlurScreen: undefined;
    CalculatorPlaygroundScreen: undefined;
    FEEPlaygroundScreen: undefined;
    GeolocationPlaygroundScreen: undefined;
    IconPlaygroundScreen: undefined;
    ImageMarkerPlaygroundScreen: undefined;
    PDFTermsAndConditionsScreen: undefined;
    QRCodePlaygroundScreen: undefined;
    ScreenTransitionDemo: undefined;
    SharePlaygroundScreen: undefined;
    WalletCardPlaygroundScreen: undefined;
    /**
     * The undefined in the union lets the screen be opened without parameters; it then starts on
     * its own default demo.
     */
    InsurancePlaygroundScreen: { component?: InsurancePlaygroundComponent } | undefined;
    InvestmentPlaygroundScreen: { demo?: InvestmentDemo } | undefined;
    LendingPlaygroundScreen: undefined;
    LendingPlaygroundPostOnboardingScreen: { type?: string } | undefined;
    IADSTestScreen: undefined;
  }
}

/** The developer menu, and components shown on their own with sample data. Only a development build registers it. */
export const playgroundFeature: Feature = {
  name: 'playground',
  routes: {
    LoginDevScreen: { load: async () => (await import('./menu/LoginDevScreen')).LoginDevScreen },
    ...routesOf(async () => (await import('./kit/screens')).screens, {
      AmountPlaygroundScreen: {},
      BackgroundBlurScreen: {},
      CalculatorPlaygroundScreen: {},
      FEEPlaygroundScreen: {},
      GeolocationPlaygroundScreen: {},
      IconPlaygroundScreen: {},
      ImageMarkerPlaygroundScreen: {},
      PDFTermsAndConditionsScreen: {},
      QRCodePlaygroundScreen: {},
      ScreenTransitionDemo: { animation: 'fade' },
      SharePlaygroundScreen: {},
      WalletCardPlaygroundScreen: {},
    }),
    InsurancePlaygroundScreen: {
      load: async () => (await import('./insurance/InsurancePlaygroundScreen')).InsurancePlaygroundScreen,
    },
    InvestmentPlaygroundScreen: {
      load: async () => (await import('./investments/InvestmentPlaygroundScreen')).InvestmentPlaygroundScreen,
    },
    ...routesOf(async () => (await import('./lending/screens')).screens, {
      LendingPlaygroundScreen: {},
      LendingPlaygroundPostOnboardingScreen: { stacks: ['LendingPlaygroundScreen'] },
    }),
    IADSTestScreen: { load: async () => (await import('./dataSharing/IADSTestScreen')).IADSTestScreen },
  },
};
