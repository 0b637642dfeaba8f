/*
 * Describes account opening and the retake of an application to the app as one feature record of
 * stacks, routes, errors and hooks. The screens, errors and event handlers sit behind functions
 * that import their module when called, so building the record loads none of them. The declaration
 * merged into the route table types the parameters of the same screens that are registered below.
 */
import type { Feature } from '#/core/features/feature';
import type { IdDocumentType, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { LocalNotificationId, LocalNotificationService } from '#/core/localNotifications/LocalNotificationService';
import { routesOf } from '#/core/navigation/routesOf';

/**
 * Merges into the app's own interface. Undefined marks a route without parameters. The parameters
 * of SignupTnCScreen also serve as the journey that createApplication takes, so a change here
 * reaches that code too.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    OnboardingIdDocumentTypesScreen: undefined;
    OnboardingJourneyTypesScreen: { idDocumentType: IdDocumentType };
    OnboardingLoanEstimationCalculatorScreen: undefined;
    SignupTnCScreen: { idDocumentType: IdDocumentType; creditConsent: boolean; journeyType: OnboardingJourneyType };
    SignupTnCDocumentsScreen: undefined;
    AppUnavailable: undefined;
    SignupFlowScreen: undefined;
    SignupCreditTermsAndKeyFactsScreen: undefined;
    SignupReverseMarketingConsentDocumentScreen: undefined;
    RetakeApplication: undefined;
    RetakeApplicationHKIDTips: undefined;
    RetakeApplicationSelfieTips: undefined;
    RetakeApplicationSelfieTipsTwo: undefined;
    RetakeApplicationSubmitted: undefined;
    RetakeApplicationStack: undefined;
  }
}

/**
 * The const assertions keep stack names as literals instead of widening them to string. A sheet
 * belongs to the same stack as a page and differs only in sliding up from the bottom. Retake
 * screens switch the back gesture off.
 */
const page = { stacks: ['SignupStack'] } as const;
const sheet = { ...page, animation: 'slide_from_bottom' } as const;
const retake = { stacks: ['RetakeApplicationStack'], options: { gestureEnabled: false } } as const;

/**
 * Shared by the six status entries below. A module is evaluated once, so later calls get the one
 * already loaded.
 */
const loadStatusScreens = () => import('./outcome/screens');

/** All of account opening but the welcome screen, which comes with the app. */
export const signupFeature: Feature = {
  name: 'signup',
  // Picks the error table out of the module, so the promise resolves to the table and not to the
  // module namespace.
  errors: async () => (await import('#/domain/onboarding/OnboardingErrors')).OnboardingErrors,
  stacks: {
    // Each loader resolves to a single entry of the module's stacks, and the key here has to match
    // the name exported there.
    SignupStack: async () => (await import('./flow/screens')).stacks.SignupStack,
    OnboardingWaitingScreen: async () => (await loadStatusScreens()).stacks.OnboardingWaitingScreen,
    OnboardingWaitWithInvestScreen: async () => (await loadStatusScreens()).stacks.OnboardingWaitWithInvestScreen,
    OnboardingUnderReviewScreen: async () => (await loadStatusScreens()).stacks.OnboardingUnderReviewScreen,
    OnboardingRetryApplicationScreen: async () => (await loadStatusScreens()).stacks.OnboardingRetryApplicationScreen,
    OnboardingIneligibleEnd: async () => (await loadStatusScreens()).stacks.OnboardingIneligibleEnd,
    OnboardingSuccessStack: async () => (await loadStatusScreens()).stacks.OnboardingSuccessStack,
  },
  routes: {
    ...routesOf(async () => (await import('./flow/screens')).screens, {
      OnboardingIdDocumentTypesScreen: page,
      OnboardingJourneyTypesScreen: page,
      OnboardingLoanEstimationCalculatorScreen: page,
      SignupTnCScreen: page,
      SignupTnCDocumentsScreen: sheet,
      AppUnavailable: page,
      SignupFlowScreen: page,
      SignupCreditTermsAndKeyFactsScreen: sheet,
      SignupReverseMarketingConsentDocumentScreen: sheet,
    }),
    ...routesOf(async () => (await import('./retake/screens')).screens, {
      RetakeApplicationStack: {},
      RetakeApplication: retake,
      RetakeApplicationHKIDTips: retake,
      RetakeApplicationSelfieTips: retake,
      RetakeApplicationSelfieTipsTwo: retake,
      RetakeApplicationSubmitted: retake,
    }),
  },
  // Two layers: the outer function resolves to the one that does the cancelling. Calling the outer
  // one alone cancels nothing.
  onWipe: async () => () => LocalNotificationService.cancel(LocalNotificationId.RESUME_ONBOARDING_NOTIFICATION),
  // The modules are imported one after the other, so the object is ready only when both have
  // loaded.
  applicationEvents: async () => ({
    subscribeToApplicationEvents: (await import('./outcome/applicationOutcome')).subscribeToApplicationEvents,
    subscribeToPostOnboardingEvents: (await import('./outcome/postOnboarding')).subscribeToPostOnboardingEvents,
  }),
};
