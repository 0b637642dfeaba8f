import type { Feature } from '#/core/features/feature';

export const dataSharingFeature: Feature = {
  name: 'dataSharing',
  errors: async () => (await import('./IADSErrors')).IADSErrors,
};
