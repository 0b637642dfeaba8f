/*
 * Declares the activity routes for navigation: the type block fixes the parameters that each route
 * takes, and the feature object says how its screen is loaded. Screen modules come in through
 * dynamic imports, so their code is not fetched until a loader runs.
 */
import type { Day } from '#/components/dates/hongKongTime';
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    ActivitiesTabScreen: ActivityListFilter | undefined;
    ActivityDetail: { activityId: string; openShare?: boolean; isFromActivityList?: boolean };
    ActivityDetailByOriginalId: { id: string; openShare?: boolean };
    AnalyticsHome: undefined;
    CashFlowScreen: undefined;
    CategoryDetailAnalyticsScreen: { category: string; month?: Day };
    CategoryEarningsScreen: { category: string; month?: Day };
  }
}

/**
 * The detail routes share one module and the summary routes another. A new route in either group
 * needs its name here as well as in the parameter types above.
 */
export const activityFeature: Feature = {
  name: 'activity',
  routes: {
    ActivitiesTabScreen: { load: async () => (await import('./list/ActivitiesTabScreen')).ActivitiesTabScreen },
    ...routesOf(async () => (await import('./detail/detailScreens')).detailScreens, {
      ActivityDetail: {},
      ActivityDetailByOriginalId: {},
    }),
    ...routesOf(async () => (await import('./summary/summaryScreens')).summaryScreens, {
      AnalyticsHome: {},
      CashFlowScreen: {},
      CategoryDetailAnalyticsScreen: {},
      CategoryEarningsScreen: {},
    }),
  },
};
