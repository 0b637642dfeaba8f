/*
 * Names the two ways in which a scan can fail and maps each code to the keys of its title and
 * description, whose wording the imported text file defines.
 */
import './jumioErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const JumioErrorCodes = {
  UserCancelAction: 'ERR_APP_JUMIO_USER_CANCEL_ACTION',
  Generic: 'ERR_APP_JUMIO_GENERIC',
} as const;
/**
 * Shares its name with the constant, so one import serves both as the values and as the union of
 * the codes.
 */
export type JumioErrorCodes = (typeof JumioErrorCodes)[keyof typeof JumioErrorCodes];

export const JumioErrors: TErrorsMap<JumioErrorCodes> = {
  [JumioErrorCodes.UserCancelAction]: {
    titleTransKey: 'errors.ERR_APP_JUMIO_USER_CANCEL_ACTION.title',
    descriptionTransKey: 'errors.ERR_APP_JUMIO_USER_CANCEL_ACTION.description',
  },
  [JumioErrorCodes.Generic]: {
    titleTransKey: 'errors.ERR_APP_JUMIO_GENERIC.title',
    descriptionTransKey: 'errors.ERR_APP_JUMIO_GENERIC.description',
  },
};
