import './texts';
import { DaonService } from '#/auth/authenticator/DaonService';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { putOffPasscodeReminder } from './devicePasscodeReminder';

type Props = { isOpen: boolean; onClose: () => void; onPressLater?: () => void };

export function PasscodeReminderPopupAlert({ isOpen, onClose, onPressLater }: Props) {
  const t = useTranslation();

  function goToSettings() {
    void DaonService.openBiometricSetting();
    onClose();
  }

  function later() {
    void putOffPasscodeReminder();
    onClose();
    onPressLater?.();
  }

  return (
    <PopupAlert
      isVisible={isOpen}
      title={t('login.devicePasscode.reminder.title')}
      description={t('login.devicePasscode.reminder.description')}
      primaryButton={{
        label: t('login.devicePasscode.reminder.cta.goToSettings'),
        testID: 'PasscodeReminderPopupAlertGoToSettingsButton',
        onPress: goToSettings,
      }}
      secondaryButton={{
        label: t('login.devicePasscode.reminder.cta.later'),
        testID: 'PasscodeReminderPopupAlertLaterButton',
        onPress: later,
      }}
      onCancel={onClose}
    />
  );
}
