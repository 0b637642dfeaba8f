import '#/core/errors/codes/texts';
import './iadsErrorTexts';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';

export const IADSErrorCodes = {
  Generic: 'ERR_APP_IADS_GENERIC',
  AuthenticationCallFailed: 'ERR_APP_IADS_AUTHENTICATION_CALL_FAILED',
  AccessDeclined: 'ERR_APP_IADS_ACCESS_DECLINED',
} as const;
export type IADSErrorCodes = (typeof IADSErrorCodes)[keyof typeof IADSErrorCodes];

const securityCheckFailed: ErrorDefinition = {
  titleTransKey: 'errors.ERR_APP_DAON_GENERIC.title',
  descriptionTransKey: 'errors.ERR_APP_DAON_GENERIC.description',
};

export const IADSErrors: TErrorsMap<IADSErrorCodes> = {
  [IADSErrorCodes.Generic]: securityCheckFailed,
  [IADSErrorCodes.AuthenticationCallFailed]: securityCheckFailed,
  [IADSErrorCodes.AccessDeclined]: {
    titleTransKey: 'errors.ERR_APP_IADS_ACCESS_DECLINED.title',
    descriptionTransKey: 'errors.ERR_APP_IADS_ACCESS_DECLINED.description',
  },
};
