import type { Feature } from '#/core/features/feature';

export const identityFeature: Feature = {
  name: 'identity',
  errors: async () => (await import('./alerts/identityErrors')).identityErrors,
  onLogout: async () => (await import('./abandonJourneys')).abandonJourneys,
};
