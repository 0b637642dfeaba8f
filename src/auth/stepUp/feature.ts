import type { Feature } from '#/core/features/feature';

export const stepUpFeature: Feature = {
  name: 'stepUp',
  selfieJourneys: { STEPUP: async () => (await import('./actions')).startStepupSelfieVerification },
};
