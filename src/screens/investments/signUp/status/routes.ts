/*
 * Registers the signup status routes in the investments stack and loads their screens through a
 * dynamic import.
 */
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  // Undefined means that the route is opened without parameters.
  interface RouteParams {
    InvestmentsSignupIntro: undefined;
    InvestmentsSignupStatus: undefined;
    InvestmentsApplicationApproved: undefined;
  }
}

const stacks = ['InvestmentsStack'] as const;

export const statusRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsSignupIntro: { stacks },
  InvestmentsSignupStatus: { stacks },
  InvestmentsApplicationApproved: { stacks },
});
