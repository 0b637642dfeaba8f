import { AuthenticationType, authenticateAsync, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { Aaid, SdkErrorCode } from '../sdkConstants';
import type { SdkTexts } from '../types';
import { SdkFailure } from './SdkFailure';

const CODE_OF_ERROR: Readonly<Record<string, number>> = {
  user_cancel: SdkErrorCode.userCancelled,
  user_fallback: SdkErrorCode.userCancelled,
  app_cancel: SdkErrorCode.userCancelled,
  system_cancel: SdkErrorCode.userCancelled,
  not_available: SdkErrorCode.biometricNotAllowed,
  not_enrolled: SdkErrorCode.biometricNotAllowed,
  passcode_not_set: SdkErrorCode.biometricNotAllowed,
};

export async function listBiometrics(): Promise<string[]> {
  const types = await supportedAuthenticationTypesAsync();
  return [
    ...(types.includes(AuthenticationType.FACIAL_RECOGNITION) ? [Aaid.deviceFace] : []),
    ...(types.includes(AuthenticationType.FINGERPRINT) ? [Aaid.deviceFingerprint] : []),
  ];
}

export async function requireBiometric(texts: SdkTexts): Promise<void> {
  const result = await authenticateAsync({
    promptMessage: texts.biometricPrompt,
    cancelLabel: texts.cancel,
    // The phone's own passcode must not open the bank.
    disableDeviceFallback: true,
    fallbackLabel: '',
  });
  if (!result.success) {
    throw new SdkFailure(CODE_OF_ERROR[result.error] ?? SdkErrorCode.biometricNotRecognised, result.error);
  }
}
