/*
 * Declares the consolidation routes twice, once for the type checker and once for the running app.
 * The module augmentation gives each route name its parameters, and the feature object ties the
 * same names to screens that are imported on demand. The steps of the application name
 * `BalconApplicationStack` as their stack, while the details, offer and autopay screens name none.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

/**
 * Interface merging adds these keys to the shared `RouteParams` and leaves no trace at run time. A
 * new screen therefore needs an entry here and another in the routes object below. `undefined`
 * marks a route that is opened without parameters.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    BalconApplicationStack: undefined;
    BalconApplicationIntroScreen: undefined;
    BalconApplicationKfsScreen: undefined;
    BalconApplicationTncScreen: undefined;
    BalconApplicationLoanCalculatorScreen: undefined;
    BalconApplicationResidentialDetailsScreen: undefined;
    BalconApplicationPreliminaryConfirmationScreen: undefined;
    /**
     * The outcome travels as a required parameter, so whoever opens this screen must already know
     * it.
     */
    BalconApplicationPreliminaryResultScreen: { hasPassed: boolean };
    BalconApplicationEmploymentDetailsScreen: undefined;
    BalconApplicationOfficeAddressScreen: undefined;
    BalconApplicationOtherInformationScreen: undefined;
    BalconApplicationDebtDeclarationScreen: undefined;
    BalconApplicationLoanPurposeScreen: undefined;
    BalconApplicationConfirmationScreen: undefined;
    BalconApplicationSubmittedScreen: undefined;
    BalconApplicationResumeIntroScreen: undefined;
    BalconApplicationEditResidentialDetailsScreen: undefined;
    PersonalLoanApplicationDetailsScreen: { applicationId: string };
    PersonalLoanApplicationEligibilityErrorScreen: undefined;
    PersonalLoanOfferIntroScreen: { applicationId: string };
    PersonalLoanOfferReviewScreen: { applicationId: string };
    PersonalLoanOfferAcceptedScreen: { loanId: string; amount: number };
    PersonalLoanEditAutopayMethodScreen: { loanId: string };
  }
}

/**
 * One object serves nearly all steps. `as const` keeps the stack name a literal type; without it
 * the name would widen to `string`.
 */
const step = { stacks: ['BalconApplicationStack'] } as const;

/**
 * The imports sit inside functions, so a screen module is loaded when its loader is called and not
 * when this object is built. The submitted screen spreads `step` before adding its fade; giving it
 * `options` alone would drop its link to the stack.
 */
export const consolidationFeature: Feature = {
  name: 'consolidation',
  routes: {
    ...routesOf(async () => (await import('./screens')).screens, {
      BalconApplicationStack: {},
      BalconApplicationIntroScreen: step,
      BalconApplicationKfsScreen: step,
      BalconApplicationTncScreen: step,
      BalconApplicationLoanCalculatorScreen: step,
      BalconApplicationResidentialDetailsScreen: step,
      BalconApplicationPreliminaryConfirmationScreen: step,
      BalconApplicationPreliminaryResultScreen: step,
      BalconApplicationEmploymentDetailsScreen: step,
      BalconApplicationOfficeAddressScreen: step,
      BalconApplicationOtherInformationScreen: step,
      BalconApplicationDebtDeclarationScreen: step,
      BalconApplicationLoanPurposeScreen: step,
      BalconApplicationConfirmationScreen: step,
      BalconApplicationSubmittedScreen: { ...step, options: { animation: 'fade' } },
      BalconApplicationResumeIntroScreen: step,
      BalconApplicationEditResidentialDetailsScreen: step,
    }),
    ...routesOf(async () => (await import('../application/screens')).screens, {
      PersonalLoanApplicationDetailsScreen: {},
      PersonalLoanApplicationEligibilityErrorScreen: {},
      PersonalLoanOfferIntroScreen: {},
      PersonalLoanOfferReviewScreen: {},
      PersonalLoanOfferAcceptedScreen: { options: { animation: 'fade' } },
    }),
    PersonalLoanEditAutopayMethodScreen: {
      // This screen comes from a module of its own, so the loader picks the named export itself
      // instead of going through `routesOf`.
      load: async () =>
        (await import('../autopay/PersonalLoanEditAutopayMethodScreen')).PersonalLoanEditAutopayMethodScreen,
    },
  },
};
