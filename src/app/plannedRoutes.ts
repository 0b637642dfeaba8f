import type { Feature } from '#/core/features/feature';

/**
 * Screens that menus, links and notices lead to, but whose features are not built yet. Each shows a page
 * that says so. A feature that arrives takes its routes out of here.
 */
interface PlannedRouteParams {
  MyWalletScreen: undefined;
}

declare module '#/core/navigation/routes' {
  interface RouteParams extends PlannedRouteParams {}
}

const planned = {
  load: async () => (await import('./fallbacks/NotAvailableScreen')).NotAvailableScreen,
  stacks: 'all',
} as const;

const routes: Record<keyof PlannedRouteParams, typeof planned> = {
  MyWalletScreen: planned,
};

export const plannedRoutes: Feature = {
  name: 'planned',
  routes,
};
