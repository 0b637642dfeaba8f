import type { Feature } from '#/core/features/feature';
import type { RewardsHubTab } from './RewardsHubTab';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    RewardsHubHome: { source?: string; tab?: RewardsHubTab } | undefined;
  }
}

export const hubRoutes: Feature['routes'] = {
  RewardsHubHome: { load: async () => (await import('./RewardsHubScreen')).RewardsHubScreen, stacks: 'all' },
};
