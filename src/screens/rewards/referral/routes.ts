import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    DiscoverMGMDetailScreen: { source: MGMEntrySource };
    DiscoverMGMSwitchRewardScreen: undefined;
  }
}

export const referralRoutes: Feature['routes'] = routesOf(async () => (await import('./screens')).screens, {
  DiscoverMGMDetailScreen: { takesNewParams: true },
  DiscoverMGMSwitchRewardScreen: {},
});
