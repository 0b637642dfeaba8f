import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsCashAccountDetails: { currencyCode: string; tmAccountId: string };
    InvestmentsRevokeConsent: undefined;
    InvestmentsActivateUsTrading: undefined;
    InvestmentsOffboardingStack: undefined;
    InvestmentsOffboardingSubmitted: undefined;
  }
}

export const accountRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsCashAccountDetails: {},
  InvestmentsRevokeConsent: {},
  InvestmentsActivateUsTrading: {},
  InvestmentsOffboardingStack: {},
  InvestmentsOffboardingSubmitted: { stacks: ['InvestmentsStack'] },
});
