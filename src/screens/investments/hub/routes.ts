import type { Feature } from '#/core/features/feature';
import type { HubPage } from './frame/useDeepLinkEffect';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** A link names the page that opens above the hub. */
    InvestmentsHub: { page?: HubPage; isForPlan?: boolean } | undefined;
  }
}

export const hubRoutes = {
  InvestmentsHub: {
    load: async () => (await import('./InvestmentsHubScreen')).InvestmentsHubScreen,
    stacks: ['InvestmentsStack'],
  },
} satisfies Feature['routes'];
