/** The identity provider's own codes, which the app passes on as they are. */
const ServerErrorCodes = {
  AuthenticationSessionExpired: 'ERR_IAM_101_001',
  /** This phone is no longer the customer's. */
  AuthenticatorBlocked: 'ERR_IAM_101_002',
  NoAvailableAuthenticators: 'ERR_IAM_101_003',
  BoundToAnotherDevice: 'ERR_IAM_101_004',
  LoginThrottled: 'ERR_IAM_101_005',
  /** The customer has left the bank. */
  AccountClosed: 'ERR_IAM_101_006',
  MaximumOtpRequestsReached: 'ERR_IAM_117_005',
  ResendOtpRequestsRateReached: 'ERR_IAM_117_006',
  IncorrectPhoneOtp: 'ERR_IAM_118_004',
  ExpiredOtp: 'ERR_IAM_118_005',
  TooManyIncorrectOtp: 'ERR_IAM_118_006',
  VerificationSessionExpired: 'ERR_IAM_118_007',
  SuspectedScam: 'ERR_PAY_AUTH_003',
} as const;

export const OAuthErrorCodes = {
  ...ServerErrorCodes,
  Generic: 'ERR_APP_OAUTH_GENERIC',
  AuthenticationCallFailed: 'ERR_APP_OAUTH_AUTHENTICATION_CALL_FAILED',
  DeviceAlreadyUnbound: 'ERR_APP_OAUTH_DEVICE_ALREADY_UNBOUND',
  MissingData: 'ERR_APP_OAUTH_MISSING_DATA',
  MissingRedirectUri: 'ERR_APP_OAUTH_MISSING_REDIRECT_URI',
  NoAccessToken: 'ERR_APP_OAUTH_NO_ACCESS_TOKEN',
  NoAuthCode: 'ERR_APP_OAUTH_NO_AUTH_CODE',
  NoOAuthData: 'ERR_APP_OAUTH_NO_OAUTH_DATA',
} as const;
export type OAuthErrorCodes = (typeof OAuthErrorCodes)[keyof typeof OAuthErrorCodes];

export const FrErrorCodes = {
  AuthenticationSessionExpired: OAuthErrorCodes.AuthenticationSessionExpired,
  AuthenticationCallFailed: OAuthErrorCodes.AuthenticationCallFailed,
} as const;

export const mapOAuthErrorCodes = (serverCode: unknown): OAuthErrorCodes =>
  Object.values(ServerErrorCodes).find((code) => code === serverCode) ?? OAuthErrorCodes.Generic;
