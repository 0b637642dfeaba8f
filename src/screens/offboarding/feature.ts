import type { Feature } from '#/core/features/feature';

export const offboardingFeature: Feature = {
  name: 'offboarding',
  errors: async () => (await import('./OffboardingAppErrors')).OffboardingAppErrors,
};
