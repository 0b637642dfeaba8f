/*
 * Registers the hub's two screens and types their params. Screens and prefetch are imported inside
 * functions, so their code loads when such a function is called and not with the route table.
 */
import type { Feature } from '#/core/features/feature';
import type { RewardsHubTab } from './RewardsHubTab';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    RewardsHubHome: { source?: string; tab?: RewardsHubTab } | undefined;
    CampaignsScreen: undefined;
  }
}

export const hubRoutes: Feature['routes'] = {
  RewardsHubHome: {
    load: async () => (await import('./RewardsHubScreen')).RewardsHubScreen,
    prefetch: async () => (await import('./prefetchRewardsHub')).prefetchRewardsHub(),
    takesNewParams: true,
    stacks: 'all',
  },
  CampaignsScreen: { load: async () => (await import('./CampaignsScreen')).CampaignsScreen },
};
