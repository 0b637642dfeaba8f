/** How much the holder of the tokens has proved. */
export const AuthLevel = {
  /** Nobody yet: good for opening an account and for the video calls before a login. */
  PreAcr0: 'preAcr0',
  /** The phone, by its silent authenticator. */
  Acr0: 'acr0',
  /** The customer, by passcode or biometrics. */
  Acr1: 'acr1',
  /** The customer once more, by a step-up. */
  Acr2: 'acr2',
} as const;
export type AuthLevel = (typeof AuthLevel)[keyof typeof AuthLevel];
