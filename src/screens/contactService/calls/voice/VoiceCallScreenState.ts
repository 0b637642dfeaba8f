export const VoiceCallScreenState = {
  Normal: 'Normal',
  /** The token is being fetched, or the voice client is starting. */
  Preinit: 'Preinit',
  Calling: 'Calling',
  InCall: 'InCall',
  Error: 'Error',
  /** The device has no microphone. */
  NotSupported: 'NotSupported',
} as const;
export type VoiceCallScreenState = (typeof VoiceCallScreenState)[keyof typeof VoiceCallScreenState];
