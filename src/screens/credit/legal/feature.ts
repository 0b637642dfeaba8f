import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CreditKeyFactStatements: undefined;
    CreditTermsAndConditions: { onClosePress?: () => void } | undefined;
    CashLoanPromotionLegalScreen: undefined;
  }
}

export const creditLegalFeature: Feature = {
  name: 'creditLegal',
  routes: routesOf(async () => (await import('./screens')).screens, {
    CreditKeyFactStatements: { stacks: 'all' },
    CreditTermsAndConditions: { stacks: 'all' },
    CashLoanPromotionLegalScreen: { stacks: 'all' },
  }),
};
