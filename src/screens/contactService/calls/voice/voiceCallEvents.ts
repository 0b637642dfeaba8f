import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { followAgentAccepted } from './voiceCallActions';

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    VoiceCallAcceptedEvent: { callSid: string; agentName: string };
  }
}

export const voiceCallEvents: ServerEventHandlers = {
  VoiceCallAcceptedEvent: [
    ({ payload }) => (payload ? followAgentAccepted(payload.callSid, payload.agentName) : undefined),
  ],
};
