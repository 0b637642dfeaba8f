import './texts';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { enrollFidoWithCis } from '#/auth/identity/enrollFidoWithCis';
import { forgetBioLoginMethod, showBiometricSetupAlert, storeBioLoginMethod } from '#/auth/login/biometrics';
import { ErrorService } from '#/core/errors/ErrorService';
import { showSnackbar } from '#/core/state/appActions';
import type { AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { removeBiometricFromLocalSDK } from './removeBiometricFromLocalSDK';

export const turnOnBiometricLogin =
  (t: TranslationFunction): AppThunk<Promise<void>> =>
  async (dispatch) => {
    DaonService.loadTranslations(t);
    try {
      await dispatch(storeBioLoginMethod(await enrollFidoWithCis()));
      dispatch(showSnackbar({ message: t('settings.securitySettings.updateBiometric.turnedOn') }));
    } catch (error) {
      await ErrorService.handleErrors(error, {
        [DaonErrorCodes.UserCancelAction]: undefined,
        [DaonErrorCodes.BiometricNotAllowed]: () => showBiometricSetupAlert(t),
      });
    }
  };

/** The bank need not be told: without the phone's key, nobody can answer its challenge. */
export const turnOffBiometricLogin =
  (t: TranslationFunction): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await removeBiometricFromLocalSDK();
    await dispatch(forgetBioLoginMethod());
    dispatch(showSnackbar({ message: t('settings.securitySettings.updateBiometric.turnedOff') }));
  };
