import { Aaid, SDK_SUCCESS_CODE } from '#/platform/authenticator/sdkConstants';

export const AuthenticatorName = {
  /** Binds the phone to the customer; signs without asking anything. */
  SILENT: 'SILENT',
  PASSCODE_SRP: 'PASSCODE_SRP',
  FACE_ID: 'FACE_ID',
  TOUCH_ID: 'TOUCH_ID',
  /** The selfie that the server verifies. */
  ADOS_FACE: 'ADOS_FACE',
} as const;
export type AuthenticatorName = (typeof AuthenticatorName)[keyof typeof AuthenticatorName];

export const BiometricType = { FaceID: 'FaceID', TouchID: 'TouchID' } as const;
export type BiometricType = (typeof BiometricType)[keyof typeof BiometricType];

const AUTHENTICATOR_IDS: Partial<Record<AuthenticatorName, string>> = {
  SILENT: Aaid.silent,
  PASSCODE_SRP: Aaid.passcode,
  FACE_ID: Aaid.deviceFace,
  TOUCH_ID: Aaid.deviceFingerprint,
  ADOS_FACE: Aaid.adosFace,
};

export const getAuthenticatorIdByName = (name: AuthenticatorName): string | undefined => AUTHENTICATOR_IDS[name];

export const DAON_SDK_SUCCESS_CODE = SDK_SUCCESS_CODE;

export const PASSCODE_LENGTH = 6;
/** Nothing uses it yet. */
export const PIN_LENGTH = 6;
export const CARD_PIN_LENGTH = 6;
export const SMS_OTP_LENGTH = 6;
export const EMAIL_OTP_LENGTH = 6;
export const PIN_CHECK_CONSECUTIVE_LENGTH = 3;
export const PIN_CHECK_DUPLICATION_LENGTH = PIN_CHECK_CONSECUTIVE_LENGTH + 1;
