import { AuthenticatorName, BiometricType } from '#/auth/authenticator/constants';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { AppError } from '#/core/errors/AppError';
import { Logger } from '#/core/log/Logger';

export async function removeBiometricFromLocalSDK(): Promise<void> {
  Logger.addBreadcrumb({ category: 'UPDATE_BIOMETRIC', message: 'Remove from Local SDK' });
  const device = await DaonService.getPrimaryBiometricDevice();
  const authenticator = await DaonService.getSupportedAuthenticator(
    device === BiometricType.FaceID ? AuthenticatorName.FACE_ID : AuthenticatorName.TOUCH_ID,
  );
  if (!authenticator) {
    throw new AppError(DaonErrorCodes.FidoAuthenticatorKeyNotFound, { debugMessage: 'No biometric authenticator' });
  }
  await DaonService.deregisterAuthenticator(authenticator.aaid);
}
