/*
 * Registers the transfer hub's single route; the screen and its prefetch are both imported on
 * demand, so neither loads along with this module.
 */
import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    TransferActionScreen: undefined;
  }
}

export const transferHubFeature: Feature = {
  name: 'transferHub',
  routes: {
    TransferActionScreen: {
      load: async () => (await import('./TransferActionScreen')).TransferActionScreen,
      prefetch: async () => (await import('./prefetchTransferHub')).prefetchTransferHub(),
    },
  },
};
