import '#/core/errors/codes/texts';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';
import './texts';

const generic: ErrorDefinition = {
  titleTransKey: 'errors.ERR_APP_DAON_GENERIC.title',
  descriptionTransKey: 'errors.ERR_APP_DAON_GENERIC.description',
};

const faceNotVerified: ErrorDefinition = {
  titleTransKey: 'iam.selfie.errors.registerImageFailed.title',
  descriptionTransKey: 'iam.selfie.errors.registerImageFailed.description',
};

const poorPicture: ErrorDefinition = {
  titleTransKey: 'iam.selfie.errors.imageQualityCheckFailed.title',
  descriptionTransKey: 'iam.selfie.errors.imageQualityCheckFailed.description',
};

export const DaonErrors: TErrorsMap<DaonErrorCodes> = {
  [DaonErrorCodes.Generic]: generic,
  [DaonErrorCodes.UserCancelAction]: generic,
  [DaonErrorCodes.FidoAuthenticatorKeyNotFound]: {
    titleTransKey: 'errors.ERR_APP_DAON_KEY_NOT_FOUND.title',
    descriptionTransKey: 'errors.ERR_APP_DAON_KEY_NOT_FOUND.description',
  },
  [DaonErrorCodes.BiometricNotAllowed]: {
    titleTransKey: 'errors.ERR_APP_DAON_BIOMETRIC_NOT_ALLOWED.title',
    descriptionTransKey: 'errors.ERR_APP_DAON_BIOMETRIC_NOT_ALLOWED.description',
  },
  [DaonErrorCodes.BiometricNotRecognised]: {
    titleTransKey: 'errors.ERR_APP_DAON_BIOMETRIC_NOT_RECOGNISED.title',
    descriptionTransKey: 'errors.ERR_APP_DAON_BIOMETRIC_NOT_RECOGNISED.description',
  },
  [DaonErrorCodes.IncorrectPasscode]: {
    titleTransKey: 'errors.ERR_APP_DAON_INCORRECT_PASSCODE.title',
    descriptionTransKey: 'errors.ERR_APP_DAON_INCORRECT_PASSCODE.description',
  },
  [DaonErrorCodes.PasscodeLocked]: {
    titleTransKey: 'errors.ERR_APP_DAON_PASSCODE_LOCKED.title',
    descriptionTransKey: 'errors.ERR_APP_DAON_PASSCODE_LOCKED.description',
  },
  [DaonErrorCodes.PasscodeTooSimple]: {
    titleTransKey: 'errors.ERR_APP_DAON_PASSCODE_TOO_SIMPLE.title',
    descriptionTransKey: 'errors.ERR_APP_DAON_PASSCODE_TOO_SIMPLE.description',
  },
  [DaonErrorCodes.SelfieLocked]: {
    titleTransKey: 'errors.ERR_APP_DAON_SELFIE_LOCKED.title',
    descriptionTransKey: 'errors.ERR_APP_DAON_SELFIE_LOCKED.description',
    offersHotline: true,
  },
  [DaonErrorCodes.LOST_FACE_CONTINUITY]: faceNotVerified,
  [DaonErrorCodes.VERIFY_FACE_FAILED]: faceNotVerified,
  [DaonErrorCodes.INSUFFICIENT_FACE_DATA]: faceNotVerified,
  [DaonErrorCodes.INSUFFICIENT_FRAME_DATA]: faceNotVerified,
  [DaonErrorCodes.FRAME_MISMATCH]: faceNotVerified,
  [DaonErrorCodes.IMAGE_QUALITY_CHECK_FAILED]: poorPicture,
  [DaonErrorCodes.NONUNIFORM_LIGHTING]: poorPicture,
  [DaonErrorCodes.IMAGE_TOO_DARK]: poorPicture,
  [DaonErrorCodes.FACE_IMAGE_TOO_SOFT]: poorPicture,
  [DaonErrorCodes.TOO_DARK]: poorPicture,
};
