export const VerificationPurpose = {
  STEPUP: 'STEPUP',
  FORGOT_PASSCODE: 'FORGOT_PASSCODE',
  REBINDING_FIRST_FACTOR: 'REBINDING_FIRST_FACTOR',
  REBINDING_SECOND_FACTOR: 'REBINDING_SECOND_FACTOR',
} as const;
export type VerificationPurpose = (typeof VerificationPurpose)[keyof typeof VerificationPurpose];
