import type { VoiceCallEvents } from '#/core/analytics/AnalyticsEvent';
import { Tagger } from '#/core/analytics/Tagger';

export function trackVoiceCall(eventName: (typeof VoiceCallEvents)[keyof typeof VoiceCallEvents]): void {
  const block = { eventName, parameters: [] };
  Tagger.track({
    eventName,
    trigger: 'call',
    description: 'A step of a voice call',
    amplitude: block,
    firebase: block,
  });
}
