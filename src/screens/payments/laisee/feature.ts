/*
 * Declares the two laisee routes with their parameters and loads their screens through a dynamic
 * import. The route names must match the keys of `screens`.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    LaiseeDetails: { activityId: string };
    LaiseeSummaryScreen: undefined;
  }
}

export const laiseeFeature: Feature = {
  name: 'laisee',
  routes: routesOf(async () => (await import('./screens')).screens, { LaiseeDetails: {}, LaiseeSummaryScreen: {} }),
};
