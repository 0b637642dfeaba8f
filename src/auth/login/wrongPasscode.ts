import './texts';
import { DaonErrorCodes, getRetriesRemaining } from '#/auth/authenticator/DaonErrorCodes';
import { ErrorService } from '#/core/errors/ErrorService';
import { setIsForgotPasswordPopupAlertVisible, setPasscodeRetriesRemaining } from '#/core/state/authSlice';
import { useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';

/** Runs an action that sends a passcode, and turns the bank's refusal into what the passcode pages show. */
export const checkingPasscode =
  (send: AppThunk<Promise<void>>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setPasscodeRetriesRemaining(null));
    try {
      await dispatch(send);
    } catch (error) {
      ErrorService.handleErrors(error, {
        [DaonErrorCodes.IncorrectPasscode]: () => {
          const retries = getRetriesRemaining(error);
          if (retries === null) throw error;
          dispatch(setPasscodeRetriesRemaining(retries));
        },
        [DaonErrorCodes.PasscodeLocked]: () => {
          dispatch(setPasscodeRetriesRemaining(0));
          dispatch(setIsForgotPasswordPopupAlertVisible(true));
        },
      });
    }
  };

export function usePasscodeErrorMessage(): string | undefined {
  const t = useTranslation();
  const retries = useTypedSelector((state) => state.auth.passcodeRetriesRemaining);

  if (retries === null) return undefined;
  if (retries === 0) return t('login.password.error.locked');
  return retries === 1 ? t('login.password.error.lastTry') : t('login.password.error.incorrect', { retries });
}
