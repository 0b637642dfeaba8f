import './texts';
import type { TErrorsMap } from '../ErrorDefinition';

export const AuthAppErrorCodes = {
  generic: 'ERR_APP_AUTH_GENERIC',
  daonSdkInitFailed: 'ERR_APP_AUTH_DAON_SDK_INIT_FAILED',
  initializeForgotPasswordFailed: 'ERR_APP_AUTH_INITIALIZE_FORGOT_PASSWORD_FAILED',
  noBiometricAvailable: 'ERR_APP_AUTH_NO_BIOMETRIC_AVAILABLE',
  noCustomerIdOnLogin: 'ERR_APP_AUTH_NO_CUSTOMER_ID_ON_LOGIN',
  /** The customer closed the step-up that an operation asked for. No alert shows for it. */
  stepUpAuthenticationCancelled: 'ERR_APP_STEP_UP_AUTHENTICATION_CANCELLED',
} as const;
export type AuthAppErrorCodes = (typeof AuthAppErrorCodes)[keyof typeof AuthAppErrorCodes];

export const AuthAppErrors: TErrorsMap<
  Exclude<AuthAppErrorCodes, typeof AuthAppErrorCodes.stepUpAuthenticationCancelled>
> = {
  [AuthAppErrorCodes.generic]: {
    titleTransKey: 'errors.ERR_APP_AUTH_GENERIC.title',
    descriptionTransKey: 'errors.ERR_APP_AUTH_GENERIC.description',
  },
  [AuthAppErrorCodes.daonSdkInitFailed]: {
    titleTransKey: 'errors.ERR_APP_AUTH_DAON_SDK_INIT_FAILED.title',
    descriptionTransKey: 'errors.ERR_APP_AUTH_DAON_SDK_INIT_FAILED.description',
  },
  [AuthAppErrorCodes.initializeForgotPasswordFailed]: {
    titleTransKey: 'errors.ERR_APP_AUTH_INITIALIZE_FORGOT_PASSWORD_FAILED.title',
    descriptionTransKey: 'errors.ERR_APP_AUTH_INITIALIZE_FORGOT_PASSWORD_FAILED.description',
  },
  [AuthAppErrorCodes.noBiometricAvailable]: {
    titleTransKey: 'errors.ERR_APP_AUTH_NO_BIOMETRIC_AVAILABLE.title',
    descriptionTransKey: 'errors.ERR_APP_AUTH_NO_BIOMETRIC_AVAILABLE.description',
  },
  [AuthAppErrorCodes.noCustomerIdOnLogin]: {
    titleTransKey: 'errors.ERR_APP_AUTH_NO_CUSTOMER_ID_ON_LOGIN.title',
    descriptionTransKey: 'errors.ERR_APP_AUTH_NO_CUSTOMER_ID_ON_LOGIN.description',
  },
};
