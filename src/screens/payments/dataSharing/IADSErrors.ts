/*
 * Ties each consent error code to the translation keys of its title and description. The code
 * strings are declared once and also form a union type, which keys the map, so codes and texts
 * stay in step.
 */
import '#/core/errors/codes/texts';
import './iadsErrorTexts';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';

export const IADSErrorCodes = {
  Generic: 'ERR_APP_IADS_GENERIC',
  AuthenticationCallFailed: 'ERR_APP_IADS_AUTHENTICATION_CALL_FAILED',
  AccessDeclined: 'ERR_APP_IADS_ACCESS_DECLINED',
  InvalidRequest: 'ERR_IADS_INVALID_REQUEST',
  RequestExpired: 'ERR_IADS_REQUEST_EXPIRED',
} as const;
export type IADSErrorCodes = (typeof IADSErrorCodes)[keyof typeof IADSErrorCodes];

/**
 * Generic and AuthenticationCallFailed share this one object, so the customer reads the same words
 * for both and an edit here changes both. The other three codes have keys built from their own
 * code string.
 */
const securityCheckFailed: ErrorDefinition = {
  titleTransKey: 'errors.ERR_APP_DAON_GENERIC.title',
  descriptionTransKey: 'errors.ERR_APP_DAON_GENERIC.description',
};

export const IADSErrors: TErrorsMap<IADSErrorCodes> = {
  [IADSErrorCodes.Generic]: securityCheckFailed,
  [IADSErrorCodes.AuthenticationCallFailed]: securityCheckFailed,
  [IADSErrorCodes.InvalidRequest]: {
    titleTransKey: 'errors.ERR_IADS_INVALID_REQUEST.title',
    descriptionTransKey: 'errors.ERR_IADS_INVALID_REQUEST.description',
  },
  [IADSErrorCodes.RequestExpired]: {
    titleTransKey: 'errors.ERR_IADS_REQUEST_EXPIRED.title',
    descriptionTransKey: 'errors.ERR_IADS_REQUEST_EXPIRED.description',
  },
  [IADSErrorCodes.AccessDeclined]: {
    titleTransKey: 'errors.ERR_APP_IADS_ACCESS_DECLINED.title',
    descriptionTransKey: 'errors.ERR_APP_IADS_ACCESS_DECLINED.description',
  },
};
