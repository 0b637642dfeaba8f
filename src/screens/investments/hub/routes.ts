import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsHub: undefined;
  }
}

export const hubRoutes = {
  InvestmentsHub: {
    load: async () => (await import('./InvestmentsHubScreen')).InvestmentsHubScreen,
    stacks: ['InvestmentsStack'],
  },
} satisfies Feature['routes'];
