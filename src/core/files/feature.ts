import type { Feature } from '#/core/features/feature';

export const filesFeature: Feature = {
  name: 'files',
  errors: async () => (await import('./FileErrors')).FileErrors,
  onLogout: async () => (await import('./pickedCopies')).removePickedCopies,
};
