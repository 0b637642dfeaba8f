export const TwilioVoiceCallState = {
  /** The contact centre has the call. An agent may not have taken it yet. */
  CONNECTED: 'CONNECTED',
  DISCONNECTED: 'DISCONNECTED',
  /** Hung up before it was connected. */
  CANCELLED: 'CANCELLED',
} as const;
export type TwilioVoiceCallState = (typeof TwilioVoiceCallState)[keyof typeof TwilioVoiceCallState];

export const EventHandleName = {
  DEVICE_READY: 'deviceReady',
  DEVICE_NOT_READY: 'deviceNotReady',
  DEVICE_DID_RECEIVE_INCOMING: 'deviceDidReceiveIncoming',
  CONNECTION_DID_CONNECT: 'connectionDidConnect',
  CONNECTION_DID_DISCONNECT: 'connectionDidDisconnect',
  VOICE_SERVICE_DID_RECEIVE_ERROR: 'voiceServiceDidReceiveError',
  CALL_REJECTED: 'callRejected',
} as const;
export type EventHandleName = (typeof EventHandleName)[keyof typeof EventHandleName];

export type TwilioVoiceDidConnectResponse = { callSid: string };
export type TwilioVoiceDidDisconnectResponse = { callState: Exclude<TwilioVoiceCallState, 'CONNECTED'> };

export type VoiceEvents = {
  deviceReady: undefined;
  deviceNotReady: { error: unknown };
  deviceDidReceiveIncoming: undefined;
  connectionDidConnect: TwilioVoiceDidConnectResponse;
  connectionDidDisconnect: TwilioVoiceDidDisconnectResponse;
  /** The call is over. */
  voiceServiceDidReceiveError: { error: unknown };
  callRejected: undefined;
};

type CallParameters = { To: string; CustomerId: string; AppLanguage: string; Topic?: string };

/** Tells what becomes of a call through `twilioVoiceEventEmitter`. */
export interface VoiceCallsModule {
  initWithToken(token: string): Promise<void>;
  initWithTokenNoCallKit(token: string): Promise<void>;
  /** Rejects when the call cannot be placed. */
  connect(parameters: CallParameters): Promise<void>;
  /** Does nothing without a call. */
  disconnect(): void;
  setMuted(isMuted: boolean): void;
  setSpeakerPhone(isActive: boolean): void;
}
