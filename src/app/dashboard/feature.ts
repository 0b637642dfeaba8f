/*
 * Registers the dashboard with the app: its reducer, its login step, one deep link and its
 * screens, each with typed route parameters. The screen modules are reached through dynamic
 * imports inside `load`, so importing this feature does not load them, while the launch prompts
 * reducer is imported directly and is there from the start. What comes from the task and splash
 * modules at the top is types only, which are erased; a value import from one of them would pull
 * that screen's code in early. The three dormancy routes share one loader, and `routesOf` gets the
 * settings of each.
 */
import type { Feature } from '#/core/features/feature';
import { Routes } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { DPD_DUE_DAYS } from './prompts/DPD_DUE_DAYS';
import { launchPromptsReducer } from './prompts/launchPromptsSlice';
import type { SplashScreenContent } from './splash/SplashScreenContent';
import type { EmailVerificationOptions } from './tasks/emailScreens';
import type { WalletVerificationResult } from './tasks/wallet/resultScreens';

/**
 * Merges this feature's routes into the shared `RouteParams` interface. A route needs an entry
 * here as well as a loader under `routes` below, and the two are matched by name. `undefined`
 * marks a screen that takes no parameters.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    Dashboard: undefined;
    DashboardNoticeTray: undefined;
    MyWalletScreen: undefined;
    /**
     * A stack, whose parameters name the two screens that can be opened inside it. The same two
     * list this stack under `stacks` below, so a renamed screen has to change in both places.
     */
    DormancyAccountStack: StackParams<'DormancyAccountWelcomeBack' | 'UpdatePersonalDetailsConfirmation'>;
    DormancyAccountWelcomeBack: undefined;
    UpdatePersonalDetailsConfirmation: undefined;
    ForceEmailVerification: EmailVerificationOptions;
    ForceUpdateEmail: undefined;
    ForceUpdatePhoneNumber: undefined;
    ForcePhoneNumberVerification: undefined;
    /**
     * The parameter object is required but may be empty, so the screen has to cope without
     * `dpdDueDays`.
     */
    ForceDelinquentCustomerRepay: { dpdDueDays?: DPD_DUE_DAYS };
    ForceWalletVerification: undefined;
    DashboardSplash: { splashScreen: SplashScreenContent };
    ForceWalletVerificationApprove: WalletVerificationResult;
    ForceWalletVerificationReject: WalletVerificationResult;
  }
}

export const dashboardFeature: Feature = {
  name: 'dashboard',
  reducers: { launchPrompts: launchPromptsReducer },
  // The module is loaded only at login, and the result of `prepareHome` is passed on, so whoever
  // awaits `onLogin` waits for both and sees a failure of either.
  onLogin: async () => (await import('./home/prepareHome')).prepareHome(),
  links: {
    // Whoever has verified the address sees it there, and can change it.
    'verify-email': async () => (link) => link.open(Routes.EditEmailStack, { screen: 'EditEmail' }),
  },
  routes: {
    Dashboard: {
      load: async () => (await import('./tasks/MandatoryTaskDashboardSwitch')).MandatoryTaskDashboardSwitch,
    },
    DashboardNoticeTray: {
      load: async () => (await import('./notices/DashboardNoticeTrayScreen')).DashboardNoticeTrayScreen,
    },
    MyWalletScreen: {
      load: async () => (await import('./wallet/MyWalletScreen')).MyWalletScreen,
      options: { animation: 'fade' },
    },
    ...routesOf(async () => (await import('./dormancy/screens')).screens, {
      DormancyAccountStack: { takesNewParams: true, options: { gestureEnabled: false } },
      DormancyAccountWelcomeBack: { stacks: ['DormancyAccountStack'] },
      UpdatePersonalDetailsConfirmation: { stacks: ['DormancyAccountStack'], options: { gestureEnabled: false } },
    }),
    ForceEmailVerification: { load: async () => (await import('./tasks/emailScreens')).ForceEmailVerification },
    ForceUpdateEmail: { load: async () => (await import('./tasks/emailScreens')).ForceUpdateEmail },
    ForceUpdatePhoneNumber: { load: async () => (await import('./tasks/phoneScreens')).ForceUpdatePhoneNumber },
    ForcePhoneNumberVerification: {
      // Shares its module with `ForceUpdatePhoneNumber`. Whichever of the two loads first brings
      // in the code for both.
      load: async () => (await import('./tasks/phoneScreens')).ForcePhoneNumberVerification,
    },
    ForceDelinquentCustomerRepay: {
      load: async () => (await import('./tasks/ForceDelinquentCustomerRepay')).ForceDelinquentCustomerRepay,
    },
    ForceWalletVerification: {
      load: async () => (await import('./tasks/wallet/ForceWalletVerification')).ForceWalletVerification,
    },
    ForceWalletVerificationApprove: {
      load: async () => (await import('./tasks/wallet/resultScreens')).ForceWalletVerificationApprove,
      options: { animation: 'fade' },
    },
    ForceWalletVerificationReject: {
      load: async () => (await import('./tasks/wallet/resultScreens')).ForceWalletVerificationReject,
      options: { animation: 'fade' },
    },
    DashboardSplash: {
      // The screen's content travels in the required `splashScreen` parameter, so it cannot be
      // opened by name alone.
      load: async () => (await import('./splash/DashboardSplashScreen')).DashboardSplashScreen,
      options: { animation: 'fade' },
    },
  },
};
