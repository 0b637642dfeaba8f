import type { Feature } from '#/core/features/feature';

export const creditFeature: Feature = {
  name: 'credit',
  errors: async () => (await import('./LendingErrors')).LendingErrors,
};
