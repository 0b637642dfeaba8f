import type { Feature } from '#/core/features/feature';

export const investmentsFeature: Feature = {
  name: 'investments',
  events: async () => (await import('./account/investmentEvents')).investmentEvents,
};
