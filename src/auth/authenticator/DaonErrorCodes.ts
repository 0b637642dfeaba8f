import { IdentityXFaceQualityErrorCodes } from '#/auth/selfie/IdentityXFaceQualityErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { SdkErrorCode } from '#/platform/authenticator/sdkConstants';

export const DaonErrorCodes = {
  Generic: 'ERR_APP_DAON_GENERIC',
  UserCancelAction: 'ERR_APP_DAON_USER_CANCEL_ACTION',
  FidoAuthenticatorKeyNotFound: 'ERR_APP_DAON_KEY_NOT_FOUND',
  BiometricNotAllowed: 'ERR_APP_DAON_BIOMETRIC_NOT_ALLOWED',
  BiometricNotRecognised: 'ERR_APP_DAON_BIOMETRIC_NOT_RECOGNISED',
  IncorrectPasscode: 'ERR_APP_DAON_INCORRECT_PASSCODE',
  PasscodeLocked: 'ERR_APP_DAON_PASSCODE_LOCKED',
  PasscodeTooSimple: 'ERR_APP_DAON_PASSCODE_TOO_SIMPLE',
  SelfieLocked: 'ERR_APP_DAON_SELFIE_LOCKED',
  LOST_FACE_CONTINUITY: 'ERR_APP_DAON_LOST_FACE_CONTINUITY',
  VERIFY_FACE_FAILED: 'ERR_APP_DAON_VERIFY_FACE_FAILED',
  INSUFFICIENT_FACE_DATA: 'ERR_APP_DAON_INSUFFICIENT_FACE_DATA',
  INSUFFICIENT_FRAME_DATA: 'ERR_APP_DAON_INSUFFICIENT_FRAME_DATA',
  FRAME_MISMATCH: 'ERR_APP_DAON_FRAME_MISMATCH',
  IMAGE_QUALITY_CHECK_FAILED: 'ERR_APP_DAON_IMAGE_QUALITY_CHECK_FAILED',
  NONUNIFORM_LIGHTING: 'ERR_APP_DAON_NONUNIFORM_LIGHTING',
  IMAGE_TOO_DARK: 'ERR_APP_DAON_IMAGE_TOO_DARK',
  FACE_IMAGE_TOO_SOFT: 'ERR_APP_DAON_FACE_IMAGE_TOO_SOFT',
  TOO_DARK: 'ERR_APP_DAON_TOO_DARK',
} as const;
export type DaonErrorCodes = (typeof DaonErrorCodes)[keyof typeof DaonErrorCodes];

/** What the SDK is told in place of the server's verdict, when there is none. */
export const IdentityXAdosClientErrors = { ADOS_SERVER_DATA_COULD_NOT_BE_VALIDATED: 220 } as const;
export const IdentityXAdosServerErrors = { UNKNOWN_ADOS_SERVER_ERROR: 1500 } as const;

const CODE_OF_SDK_ERROR: Readonly<Record<number, DaonErrorCodes>> = {
  // The server gives more reasons than the SDK, and the advice is the same for all.
  ...Object.fromEntries(
    Object.values(IdentityXFaceQualityErrorCodes).map((code) => [code, DaonErrorCodes.IMAGE_QUALITY_CHECK_FAILED]),
  ),
  [SdkErrorCode.userCancelled]: DaonErrorCodes.UserCancelAction,
  [SdkErrorCode.keyNotFound]: DaonErrorCodes.FidoAuthenticatorKeyNotFound,
  [SdkErrorCode.biometricNotAllowed]: DaonErrorCodes.BiometricNotAllowed,
  [SdkErrorCode.biometricNotRecognised]: DaonErrorCodes.BiometricNotRecognised,
  [SdkErrorCode.wrongPasscode]: DaonErrorCodes.IncorrectPasscode,
  [SdkErrorCode.passcodeLocked]: DaonErrorCodes.PasscodeLocked,
  [SdkErrorCode.passcodeTooSimple]: DaonErrorCodes.PasscodeTooSimple,
  [SdkErrorCode.faceLocked]: DaonErrorCodes.SelfieLocked,
  [SdkErrorCode.faceMismatch]: DaonErrorCodes.VERIFY_FACE_FAILED,
  [SdkErrorCode.lostFaceContinuity]: DaonErrorCodes.LOST_FACE_CONTINUITY,
  [SdkErrorCode.insufficientFaceData]: DaonErrorCodes.INSUFFICIENT_FACE_DATA,
  [SdkErrorCode.insufficientFrameData]: DaonErrorCodes.INSUFFICIENT_FRAME_DATA,
  [SdkErrorCode.frameMismatch]: DaonErrorCodes.FRAME_MISMATCH,
  [SdkErrorCode.imageQualityCheckFailed]: DaonErrorCodes.IMAGE_QUALITY_CHECK_FAILED,
  [SdkErrorCode.nonuniformLighting]: DaonErrorCodes.NONUNIFORM_LIGHTING,
  [SdkErrorCode.imageTooDark]: DaonErrorCodes.IMAGE_TOO_DARK,
  [SdkErrorCode.faceImageTooSoft]: DaonErrorCodes.FACE_IMAGE_TOO_SOFT,
  [SdkErrorCode.tooDark]: DaonErrorCodes.TOO_DARK,
};

export const mapDaonErrorCodes = (sdkCode: number): DaonErrorCodes =>
  CODE_OF_SDK_ERROR[sdkCode] ?? DaonErrorCodes.Generic;

/** How many more passcodes or selfies the server will look at, as it said with this failure. */
export function getRetriesRemaining(error: unknown): number | null {
  const count = error instanceof AppError ? error.additionalData?.PasscodeRetriesRemainingCount : null;
  return typeof count === 'number' ? count : null;
}
