import type { Feature } from '#/core/features/feature';

export const voiceCallFeature: Feature = {
  name: 'voiceCall',
  errors: async () => (await import('./VoiceCallAppErrors')).VoiceCallAppErrors,
};
