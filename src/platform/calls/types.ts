import type { Ref } from 'react';

export const TwilioVideoCallState = {
  /** This phone is in the room, where it waits for an agent. */
  Connected: 'Connected',
  Disconnected: 'Disconnected',
  FailToConnect: 'FailToConnect',
  ParticipantDidConnect: 'ParticipantDidConnect',
  ParticipantDidDisconnect: 'ParticipantDidDisconnect',
} as const;
export type TwilioVideoCallState = (typeof TwilioVideoCallState)[keyof typeof TwilioVideoCallState];

export type VideoCallEvent =
  | { callState: typeof TwilioVideoCallState.Connected; roomSid: string }
  | { callState: Exclude<TwilioVideoCallState, typeof TwilioVideoCallState.Connected> };

export type VideoViewHandle = {
  /** Rejects when the room cannot be joined. */
  connect(token: string, countryCode: string | null): Promise<void>;
  flipCamera(): void;
};

export type VideoViewProps = {
  ref: Ref<VideoViewHandle>;
  isMuted: boolean;
  isSpeakerPhoneActive: boolean;
  onCallEvent: (event: VideoCallEvent) => void;
};
