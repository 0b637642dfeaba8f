import type { Feature } from '#/core/features/feature';
import { videoCallReducer } from '#/domain/service/videoCall/videoCallSlice';

export const callsFeature: Feature = {
  name: 'calls',
  reducers: { videoCall: videoCallReducer },
  errors: async () => (await import('#/domain/service/videoCall/VideoCallErrors')).VideoCallErrors,
  videoCallViews: {
    start: async () => (await import('./video/VideoCallStartScreen')).VideoCallStartScreen,
    call: async () => (await import('./video/VerificationCall')).VerificationCall,
  },
};
