import type { Feature } from '#/core/features/feature';

export const foreignExchangeFeature: Feature = {
  name: 'foreignExchange',
  errors: async () => (await import('./ForeignExchangeErrors')).ForeignExchangeErrors,
};
