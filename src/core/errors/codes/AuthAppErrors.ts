import type { ErrorDefinition, TErrorsMap } from '../ErrorDefinition';
import { STEP_UP_CANCELLED } from '../stepUpCancelled';
import './texts';

export const AuthAppErrorCodes = {
  generic: 'ERR_APP_AUTH_GENERIC',
  daonSdkInitFailed: 'ERR_APP_AUTH_DAON_SDK_INIT_FAILED',
  noBiometricAvailable: 'ERR_APP_AUTH_NO_BIOMETRIC_AVAILABLE',
  noCustomerIdOnLogin: 'ERR_APP_AUTH_NO_CUSTOMER_ID_ON_LOGIN',
  initializeForgotPasswordFailed: 'ERR_APP_AUTH_INITIALIZE_FORGOT_PASSWORD_FAILED',
  stepUpAuthenticationCancelled: STEP_UP_CANCELLED,
} as const;
export type AuthAppErrorCodes = (typeof AuthAppErrorCodes)[keyof typeof AuthAppErrorCodes];

const generic: ErrorDefinition = {
  titleTransKey: 'errors.ERR_APP_AUTH_GENERIC.title',
  descriptionTransKey: 'errors.ERR_APP_AUTH_GENERIC.description',
};

export const AuthAppErrors: TErrorsMap<Exclude<AuthAppErrorCodes, typeof STEP_UP_CANCELLED>> = {
  [AuthAppErrorCodes.generic]: generic,
  [AuthAppErrorCodes.daonSdkInitFailed]: generic,
  [AuthAppErrorCodes.noCustomerIdOnLogin]: generic,
  [AuthAppErrorCodes.initializeForgotPasswordFailed]: generic,
  [AuthAppErrorCodes.noBiometricAvailable]: {
    titleTransKey: 'errors.ERR_APP_AUTH_NO_BIOMETRIC_AVAILABLE.title',
    descriptionTransKey: 'errors.ERR_APP_AUTH_NO_BIOMETRIC_AVAILABLE.description',
  },
};
