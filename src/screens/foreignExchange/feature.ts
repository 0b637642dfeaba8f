/*
 * Describes the feature to the app: its routes at once, its error map only when asked for.
 */
import type { Feature } from '#/core/features/feature';
import { exchangeRoutes } from './routes';

export const foreignExchangeFeature: Feature = {
  name: 'foreignExchange',
  routes: exchangeRoutes,
  errors: async () => (await import('#/domain/fx/ForeignExchangeErrors')).ForeignExchangeErrors,
};
