/*
 * Describes the stacks and routes of the loan opening to the navigation, along with their
 * parameters. The screens sit behind a dynamic import, so their code is loaded when one of the
 * loaders is called.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    PostLoanOnboarding: { isLoanPaidOut: boolean } | undefined;
    LoanOnboardingSecuredDebtScreen: undefined;
  }
}

const AFTER_OPENING = { stacks: ['LoanPostOnboardingStack'] } as const;

/**
 * Repeated calls are cheap, as the module is evaluated once and then reused.
 */
const code = () => import('./screens');

/** The loan that was asked for together with the account. */
export const loanOpeningFeature: Feature = {
  name: 'loanOpening',
  stacks: {
    LoanOnboardingCreditFetchWaitingScreen: async () => (await code()).LoanOnboardingCreditFetchWaitingScreen,
    LoanPostOnboardingStack: async () => (await code()).LoanPostOnboardingStack,
  },
  routes: routesOf(async () => (await code()).screens, {
    PostLoanOnboarding: AFTER_OPENING,
    LoanOnboardingSecuredDebtScreen: AFTER_OPENING,
  }),
};
