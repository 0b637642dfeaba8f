/*
 * Registers the signup routes and the types of their parameters. The screens are imported lazily
 * through the loader, and its keys must agree with the route names here.
 */
import type { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';

/**
 * Merges into the app-wide interface, so that typed navigation knows these routes. The processing
 * screen requires a status, which the signature page passes from the new account.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsSignupPendingStack: StackParams<'InvestmentsSignupScreen'>;
    InvestmentsSignupScreen: undefined;
    InvestmentsApplicationProcessing: { status: InvestmentAccountStatus };
  }
}

/**
 * Shared by the signup screen and the processing screen. `as const` keeps the literal name in the
 * type instead of widening it to string.
 */
const stacks = ['InvestmentsSignupPendingStack'] as const;

/** An applicant whose bank account is still being opened can apply, too. */
export const signUpRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsSignupPendingStack: { stacks: 'all' },
  InvestmentsSignupScreen: { stacks },
  InvestmentsApplicationProcessing: { stacks, options: { animation: 'fade', gestureEnabled: false } },
});
