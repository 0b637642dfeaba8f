import '#/core/errors/codes/texts';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';
import { OAuthErrorCodes } from '../OAuthErrorCodes';
import './texts';

const generic: ErrorDefinition = {
  titleTransKey: 'errors.ERR_APP_AUTH_GENERIC.title',
  descriptionTransKey: 'errors.ERR_APP_AUTH_GENERIC.description',
};

const expired: ErrorDefinition = {
  titleTransKey: 'errors.ERR_IAM_101_001.title',
  descriptionTransKey: 'errors.ERR_IAM_101_001.description',
};

const unbound: ErrorDefinition = {
  titleTransKey: 'errors.ERR_IAM_101_002.title',
  descriptionTransKey: 'errors.ERR_IAM_101_002.description',
};

export const OAuthErrors: TErrorsMap<OAuthErrorCodes> = {
  [OAuthErrorCodes.Generic]: generic,
  [OAuthErrorCodes.AuthenticationCallFailed]: generic,
  [OAuthErrorCodes.MissingData]: generic,
  [OAuthErrorCodes.MissingRedirectUri]: generic,
  [OAuthErrorCodes.NoAccessToken]: generic,
  [OAuthErrorCodes.NoAuthCode]: generic,
  [OAuthErrorCodes.NoOAuthData]: generic,
  [OAuthErrorCodes.AuthenticationSessionExpired]: expired,
  [OAuthErrorCodes.VerificationSessionExpired]: expired,
  [OAuthErrorCodes.AuthenticatorBlocked]: unbound,
  [OAuthErrorCodes.DeviceAlreadyUnbound]: unbound,
  [OAuthErrorCodes.NoAvailableAuthenticators]: {
    titleTransKey: 'errors.ERR_IAM_101_003.title',
    descriptionTransKey: 'errors.ERR_IAM_101_003.description',
    offersHotline: true,
  },
  [OAuthErrorCodes.BoundToAnotherDevice]: {
    titleTransKey: 'errors.ERR_IAM_101_004.title',
    descriptionTransKey: 'errors.ERR_IAM_101_004.description',
    offersHotline: true,
  },
  [OAuthErrorCodes.LoginThrottled]: {
    titleTransKey: 'errors.ERR_IAM_101_005.title',
    descriptionTransKey: 'errors.ERR_IAM_101_005.description',
  },
  [OAuthErrorCodes.AccountClosed]: {
    titleTransKey: 'errors.ERR_IAM_101_006.title',
    descriptionTransKey: 'errors.ERR_IAM_101_006.description',
    offersHotline: true,
  },
  [OAuthErrorCodes.MaximumOtpRequestsReached]: {
    titleTransKey: 'errors.ERR_IAM_117_005.title',
    descriptionTransKey: 'errors.ERR_IAM_117_005.description',
  },
  [OAuthErrorCodes.ResendOtpRequestsRateReached]: {
    titleTransKey: 'errors.ERR_IAM_117_006.title',
    descriptionTransKey: 'errors.ERR_IAM_117_006.description',
  },
  [OAuthErrorCodes.IncorrectPhoneOtp]: {
    titleTransKey: 'errors.ERR_IAM_118_004.title',
    descriptionTransKey: 'errors.ERR_IAM_118_004.description',
  },
  [OAuthErrorCodes.ExpiredOtp]: {
    titleTransKey: 'errors.ERR_IAM_118_005.title',
    descriptionTransKey: 'errors.ERR_IAM_118_005.description',
  },
  [OAuthErrorCodes.TooManyIncorrectOtp]: {
    titleTransKey: 'errors.ERR_IAM_118_006.title',
    descriptionTransKey: 'errors.ERR_IAM_118_006.description',
  },
  [OAuthErrorCodes.SuspectedScam]: {
    titleTransKey: 'errors.ERR_PAY_AUTH_003.title',
    descriptionTransKey: 'errors.ERR_PAY_AUTH_003.description',
    offersHotline: true,
  },
};
