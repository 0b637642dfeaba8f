import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import { voiceCallReducer } from './voiceCallSlice';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    VoiceCall: undefined;
    VoiceCallEndToSurveyOverlay: undefined;
  }
}

export const voiceCallFeature: Feature = {
  name: 'voiceCall',
  reducers: { voiceCall: voiceCallReducer },
  routes: routesOf(async () => (await import('./screens')).screens, {
    // The call bar leads back to the call from every stack.
    VoiceCall: { stacks: 'all', animation: 'slide_from_bottom' },
    VoiceCallEndToSurveyOverlay: { animation: 'fade' },
  }),
  events: async () => (await import('./voiceCallEvents')).voiceCallEvents,
  errors: async () => (await import('./VoiceCallAppErrors')).VoiceCallAppErrors,
};
