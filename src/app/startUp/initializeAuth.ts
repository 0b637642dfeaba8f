import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { bumpWebSessionCount } from '#/auth/session/bumpWebSessionCount';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { isRecord } from '#/core/errors/isRecord';
import { setCustomerId, setIdxDeviceId, setWebSessionCount } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, removeItem } from '#/core/storage/storage';
import { otherTabs } from '#/platform/otherTabs/otherTabs';

async function startAuthenticatorSdk(): Promise<void> {
  try {
    await DaonService.init();
  } catch (error) {
    const { daonSdkErrorCode, daonSdkErrorMsg } = isRecord(error) && isRecord(error.userInfo) ? error.userInfo : {};
    throw new AppError(AuthAppErrorCodes.daonSdkInitFailed, {
      additionalData: { error, daonSdkErrorCode, daonSdkErrorMsg },
    });
  }
  // To an SDK that has not started every authenticator looks unregistered, and the customer would be wiped.
  if (!DaonService.isInitialized) throw new AppError(AuthAppErrorCodes.daonSdkInitFailed);
}

/** Starts the authenticator SDK, counts the session, and decides whether this phone still has a customer. */
export const initializeAuth = (): AppThunk<Promise<void>> => async (dispatch) => {
  await startAuthenticatorSdk();
  // Side by side, since the first screen waits for them.
  const [{ deviceId }, silent, passcode] = await Promise.all([
    DaonService.getDeviceStatus(),
    DaonService.getSupportedAuthenticator(AuthenticatorName.SILENT),
    DaonService.getSupportedAuthenticator(AuthenticatorName.PASSCODE_SRP),
  ]);
  dispatch(setIdxDeviceId(deviceId));

  const storedCount = await getItem(AsyncStorageKeys.WEB_SESSION_COUNT).catch(() => null);
  dispatch(setWebSessionCount(typeof storedCount === 'number' ? storedCount : 0));
  await dispatch(bumpWebSessionCount());

  const customerId = await getItem<string>(AsyncStorageKeys.CUSTOMER_ID);
  if (!customerId) {
    // Somebody may be applying there, or linking this browser, and needs the keys until then.
    if (await otherTabs.areOpen()) return;
    // An application that was left before its passcode cannot be taken up again.
    await removeItem(AsyncStorageKeys.ONBOARDING);
    return DaonService.deregisterAllAuthenticators();
  }

  if (silent?.isRegistered && passcode?.isRegistered) dispatch(setCustomerId(customerId));
  else await dispatch(wipeCustomer());
};
