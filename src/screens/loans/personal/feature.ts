/*
 * Declares the personal loan routes, both as types and as a feature that loads its code late. The
 * screens come in three groups, and each group is imported when its loader runs, as are the events
 * and the catch-up work. The type imports vanish when compiled, so they don't pull those modules
 * in early.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { Instalment } from '../breakdown/InstalmentBreakdownList';
import type { PersonalLoanLegalScreens, PersonalLoanType } from './common/personalLoanEnums';
import type { ApplicationOutcome } from './common/submission/useSubmitLoanApplicationAbstractUseCase';

/**
 * Merges into the app's RouteParams, from which ScreenProps and ParamsOf take a screen's
 * parameters by route name. A route added below needs its entry here too.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    PersonalLoanLegalScreen: { legalScreenType: PersonalLoanLegalScreens; loanType: PersonalLoanType };
    /**
     * Parameters may be left out altogether, which is why the screen falls back to an empty list.
     */
    PersonalLoanInstalmentBreakdownScreen: { instalmentBreakdownData?: readonly Instalment[] } | undefined;
    PersonalLoanAccountRepaymentScheduleScreen: { loanId: string };
    /**
     * These three values are enough to ask the server for the schedule; no loan needs to exist
     * yet.
     */
    PersonalLoanSimulatedRepaymentScheduleScreen: { loanType: PersonalLoanType; amount: number; tenor: number };

    PersonalLoanDetailsScreen: { loanId: string };
    PersonalLoanEarlyRepaymentScreen: { loanId: string };

    /**
     * The steps of the application take no parameters: what the applicant enters, such as the
     * amount and the term, travels in a React context.
     */
    PersonalInstalmentLoanApplicationStack: undefined;
    PersonalInstalmentLoanApplicationIntroScreen: undefined;
    PersonalInstalmentLoanApplicationKfsScreen: undefined;
    PersonalInstalmentLoanApplicationTncScreen: undefined;
    PersonalInstalmentLoanApplicationCalculatorScreen: undefined;
    PersonalInstalmentLoanApplicationLoanPurposeScreen: undefined;
    PersonalInstalmentLoanApplicationDebtDeclarationScreen: undefined;
    PersonalInstalmentLoanApplicationConfirmationScreen: undefined;
    /** Without an outcome, the submission has failed. */
    PersonalInstalmentLoanApplicationOutcomeScreen:
      | { applicationOutcome?: ApplicationOutcome; obstacles?: readonly string[] }
      | undefined;
  }
}

/**
 * Shared by the application's steps below, but not by the stack's own entry. The const assertion
 * keeps the route's literal name, where a plain array would widen to strings.
 */
const stacks = ['PersonalInstalmentLoanApplicationStack'] as const;

/**
 * Each name listed with a loader has to be a key of the record which that loader brings in. Moving
 * a screen to another folder's record means moving its entry to the matching group.
 */
export const personalLoansFeature: Feature = {
  name: 'personalLoans',
  routes: {
    ...routesOf(async () => (await import('./documents/screens')).screens, {
      PersonalLoanLegalScreen: {},
      PersonalLoanInstalmentBreakdownScreen: {},
      PersonalLoanAccountRepaymentScheduleScreen: {},
      PersonalLoanSimulatedRepaymentScheduleScreen: {},
    }),
    ...routesOf(async () => (await import('./account/screens')).screens, {
      PersonalLoanDetailsScreen: {},
      PersonalLoanEarlyRepaymentScreen: {},
    }),
    ...routesOf(async () => (await import('./instalment/screens')).screens, {
      PersonalInstalmentLoanApplicationStack: {},
      PersonalInstalmentLoanApplicationIntroScreen: { stacks },
      PersonalInstalmentLoanApplicationKfsScreen: { stacks },
      PersonalInstalmentLoanApplicationTncScreen: { stacks },
      PersonalInstalmentLoanApplicationCalculatorScreen: { stacks },
      PersonalInstalmentLoanApplicationLoanPurposeScreen: { stacks },
      PersonalInstalmentLoanApplicationDebtDeclarationScreen: { stacks },
      PersonalInstalmentLoanApplicationConfirmationScreen: { stacks },
      PersonalInstalmentLoanApplicationOutcomeScreen: { stacks, options: { animation: 'fade' } },
    }),
  },
  // This resolves to the events themselves, whereas the catch-up below also calls what it imports.
  events: async () => (await import('./common/submission/personalLoanEvents')).personalLoanEvents,
  // The handler's result is returned from an async function, so if it is a promise, the caller
  // waits for it too and sees its failure.
  catchUp: async () =>
    (await import('#/domain/loans/cacheInvalidation')).invalidateCacheForPersonalLoanQueriesHandler(),
};
