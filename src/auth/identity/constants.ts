import { config } from '#/core/config/config';
import { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { AuthLevel } from '#/core/state/AuthLevel';
import { SDK_SUCCESS_CODE } from '#/platform/authenticator/sdkConstants';

export const LoginMethod = { FACE: 'FACE', TOUCH: 'TOUCH', PASSCODE: 'PASSCODE' } as const;
export type LoginMethod = (typeof LoginMethod)[keyof typeof LoginMethod];
export type BiometricLoginMethod = typeof LoginMethod.FACE | typeof LoginMethod.TOUCH;

export const isBiometricLoginMethod = (method: LoginMethod | null): method is BiometricLoginMethod =>
  method === LoginMethod.FACE || method === LoginMethod.TOUCH;

/** ForgeRock: what a request says it is for. Several services share one tree. */
export const ServiceName = {
  SilentAuthenticationV4: 'SilentAuthenticationV4',
  SilentEnrollmentV4: 'SilentEnrollmentV4',
  FIDOAuthenticationV4: 'FIDOAuthenticationV4',
  SSOADoSAuthenticationV3: 'SSOADoSAuthenticationV3',
  DeviceRebindingV7: 'DeviceRebindingV7',
  Acr2Authentication: 'Acr2Authentication',
  Preregistration: 'Preregistration',
  ResetPassword: 'ResetPassword',
} as const;
export type ServiceName = (typeof ServiceName)[keyof typeof ServiceName];

export const AcrTreeName = {
  acr0: 'acr0',
  acr1: 'acr1',
  acr2: 'acr2',
  preregistration: 'preregistration',
  resetPassword: 'resetPassword',
  ForgotPasswordV2: 'ForgotPasswordV2',
} as const;
export type AcrTreeName = (typeof AcrTreeName)[keyof typeof AcrTreeName];

/** These trees change a passcode and log nobody in. */
export const noSessionAcrTrees: readonly AcrTreeName[] = [AcrTreeName.resetPassword, AcrTreeName.ForgotPasswordV2];

/** The level that a Keycloak journey asks for is the level that its id token will name. */
export const AcrValues = AuthLevel;
export type AcrValues = AuthLevel;

export const AuthJourney = {
  SilentEnrollment: 'SilentEnrollment',
  SilentAuthentication: 'SilentAuthentication',
  FIDOAuthentication: 'FIDOAuthentication',
  PasscodeAuthentication: 'PasscodeAuthentication',
  RebindingNewDevice: 'RebindingNewDevice',
  ForgotPasscode: 'ForgotPasscode',
  StepUp: 'StepUp',
  DevLogin: 'DevLogin',
} as const;
export type AuthJourney = (typeof AuthJourney)[keyof typeof AuthJourney];

export const AuthenticatorChoice = AvailableAuthenticatorChoice;
export type AuthenticatorChoice = AvailableAuthenticatorChoice;

export const forgotPasswordPresentableAuthenticators: readonly AuthenticatorChoice[] = [
  AuthenticatorChoice.ADoSFace,
  AuthenticatorChoice.CsVideo,
];

export const OtpAction = { resend: 'resend', answer: 'answer' } as const;

export const AuthMode = { registration: 'registration', authentication: 'authentication' } as const;
export type AuthMode = (typeof AuthMode)[keyof typeof AuthMode];

/** Keys of Keycloak's replies and forms. */
export const ResponseParamKey = {
  registrationRequest: 'registrationRequest',
  registrationResponse: 'registrationResponse',
  deviceRegistrationRequest: 'deviceRegistrationRequest',
  deviceRegistrationResponse: 'deviceRegistrationResponse',
  passcodeAuthenticationRequest: 'passcodeAuthenticationRequest',
  passcodeAuthenticationResponse: 'passcodeAuthenticationResponse',
  fidoResponseCode: 'fidoResponseCode',
  requiredAdditionalCsVideo: 'requiredAdditionalCsVideo',
} as const;

export const CLIENT_ID = config.oauthClientId;
export const CLIENT_ID_KEYCLOAK = 'kiv-mobile';
export const AUTHORIZATION_CODE_GRANT_TYPE = 'authorization_code';
export const AUTH_TREE_CONFIRM_RESULT = 'Confirm';
export const DAON_SUCCESS_RESPONSE_CODE = SDK_SUCCESS_CODE;
export const PRE_REGISTRATION_CID = 'pre-registration';
export const LOGIN_BLOCKER_PERIOD_IN_SECONDS = 60;
