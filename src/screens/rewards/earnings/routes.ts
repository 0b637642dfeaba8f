/*
 * Declares the earnings routes, none of which takes parameters, and ties them to their screens
 * through a dynamic import, so loading the routes does not load the screens.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CashbackDetail: undefined;
    CashbackEarning: undefined;
    CashbackSpendingBenefit: undefined;
    CashRewardsEarning: undefined;
    UnlimitedCashbackIntro: undefined;
    ZephyrEarning: undefined;
  }
}

/**
 * The keys match those of `screens` and of RouteParams above.
 */
export const earningsRoutes: Feature['routes'] = routesOf(async () => (await import('./screens')).screens, {
  CashbackDetail: {},
  CashbackEarning: {},
  CashbackSpendingBenefit: {},
  CashRewardsEarning: {},
  UnlimitedCashbackIntro: {},
  ZephyrEarning: {},
});
