import '../authenticator/texts';
import './texts';
import { AuthenticatorName, getAuthenticatorIdByName } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { LoginMethod } from '#/auth/identity/constants';
import { Logger } from '#/core/log/Logger';
import { setBioLoginMethod } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, removeItem, setItem } from '#/core/storage/storage';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    BIO_LOGIN_METHOD: true;
  }
}

export type BioLoginMethod = typeof LoginMethod.FACE | typeof LoginMethod.TOUCH;

const authenticatorOf = (method: BioLoginMethod | null) =>
  method === LoginMethod.TOUCH ? AuthenticatorName.TOUCH_ID : AuthenticatorName.FACE_ID;

export const getBioLoginMethod = () => getItem<BioLoginMethod>(AsyncStorageKeys.BIO_LOGIN_METHOD);

export const storeBioLoginMethod =
  (method: BioLoginMethod): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await setItem(AsyncStorageKeys.BIO_LOGIN_METHOD, method);
    dispatch(setBioLoginMethod(method));
  };

export const forgetBioLoginMethod = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setBioLoginMethod(null));
  await removeItem(AsyncStorageKeys.BIO_LOGIN_METHOD);
};

/** The stored method counts only while the phone still holds its key. */
export const loadBioLoginMethod = (): AppThunk<Promise<BioLoginMethod | null>> => async (dispatch) => {
  const stored = await getBioLoginMethod();
  const authenticator = stored && (await DaonService.getSupportedAuthenticator(authenticatorOf(stored)));
  const method = authenticator?.isRegistered ? stored : null;
  dispatch(setBioLoginMethod(method));
  return method;
};

export const deregisterBiometricAuthenticator = (): AppThunk<Promise<void>> => async (dispatch) => {
  const name = authenticatorOf(await getBioLoginMethod());
  const aaid = getAuthenticatorIdByName(name);
  if (!aaid) return;

  Logger.addBreadcrumb({ category: 'LOGIN', message: `Deregister biometric authenetricator ${name}` });
  await DaonService.deregisterAuthenticator(aaid);
  await dispatch(forgetBioLoginMethod());
};

/** Offers the system's settings, where biometrics have been switched off for the app. */
export async function showBiometricSetupAlert(t: TranslationFunction): Promise<void> {
  const biometric = await DaonService.getPrimaryBiometricDevice();
  const biometricDeviceName =
    (biometric && DaonService.getBiometricDeviceName(t, biometric)) ?? t('iam.biometric.type.generic');

  const wantsSettings = await showSystemAlert({
    title: t('iam.biometric.permission.missing.title', { biometricDeviceName }),
    message: t('iam.biometric.permission.missing.description'),
    confirmLabel: t('common.cta.yes'),
    cancelLabel: t('common.cta.no'),
  });
  if (wantsSettings) await DaonService.openBiometricSetting();
}
