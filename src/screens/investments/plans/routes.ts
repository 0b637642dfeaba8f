/*
 * Declares the two plan routes with their params and loads their screens through a dynamic import.
 */
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentRulesV2: undefined;
    InvestmentRule: { id: string };
  }
}

export const planRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentRulesV2: {},
  InvestmentRule: {},
});
