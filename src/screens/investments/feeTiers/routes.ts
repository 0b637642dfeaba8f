import type { InvestmentTierId } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** Opens on the customer's own tier when none is given. */
    InvestmentsTierPricing: { currentTier?: InvestmentTierId } | undefined;
    InvestmentsTierPricingInfo: undefined;
  }
}

export const feeTierRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsTierPricing: {},
  InvestmentsTierPricingInfo: {},
});
