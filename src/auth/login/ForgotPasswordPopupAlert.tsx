import './texts';
import { setIsForgotPasswordPopupAlertVisible } from '#/core/state/authSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';

type Props = {
  isVisible: boolean;
  /** In place of the one for a passcode that is locked on this phone. */
  description?: string;
  onForgotPasswordPress: () => void;
  onCancel: () => void;
};

export function ForgotPasswordPopupAlert({ isVisible, description, onForgotPasswordPress, onCancel }: Props) {
  const t = useTranslation();

  return (
    <PopupAlert
      isVisible={isVisible}
      title={t('login.password.error.passcodeLocked.title')}
      description={description ?? t('login.password.error.passcodeLocked.description')}
      primaryButton={{
        label: t('login.password.error.passcodeLocked.forgotPassword'),
        testID: 'ForgotPasscodePopupAlertForgotPasscodeButton',
        onPress: onForgotPasswordPress,
      }}
      secondaryButton={{
        label: t('common.cta.gotIt'),
        testID: 'ForgotPasscodePopupAlertGotItButton',
        onPress: onCancel,
      }}
      onCancel={onCancel}
    />
  );
}

export function useForgotPasswordPopupAlert() {
  const dispatch = useTypedDispatch();

  return {
    isVisible: useTypedSelector((state) => state.auth.isForgotPasswordPopupAlertVisible),
    show: () => void dispatch(setIsForgotPasswordPopupAlertVisible(true)),
    dismiss: () => void dispatch(setIsForgotPasswordPopupAlertVisible(false)),
  };
}
