/** The identity provider's names for the ways in which a customer can prove who they are. */
export const AvailableAuthenticatorChoice = {
  /** The passcode, verified by the server. */
  ADoS: 'ADoS',
  /** A selfie, verified by the server. */
  ADoSFace: 'ADoSFace',
  SmsOtp: 'SmsOtp',
  /** A code from a video call with customer service. */
  CsVideo: 'CsVideo',
} as const;
export type AvailableAuthenticatorChoice =
  (typeof AvailableAuthenticatorChoice)[keyof typeof AvailableAuthenticatorChoice];

export const isAuthenticatorChoice = (value: unknown): value is AvailableAuthenticatorChoice =>
  Object.values(AvailableAuthenticatorChoice).some((choice) => choice === value);
