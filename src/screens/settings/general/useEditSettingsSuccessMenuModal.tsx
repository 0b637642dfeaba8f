/*
 * Gives a settings page a success modal to render and a function to open it.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { SettingsSuccessModal } from '../profile/staging/SettingsSuccessModal';

/** For a setting that is saved at once. Done and closing both go back one screen. */
export function useEditSettingsSuccessMenuModal({
  menuTitle,
  menuDescription,
}: {
  menuTitle: string;
  menuDescription?: string;
}) {
  const t = useTranslation();
  const { isVisible, show, hide } = useIsVisible();

  function finish() {
    // Hiding may itself be reported as a close. Without this check, that second call could go back
    // two screens instead of one.
    if (!isVisible) return;
    hide();
    NavigationService.goBack();
  }

  const successMenuModal = (
    <SettingsSuccessModal
      isVisible={isVisible}
      title={menuTitle}
      description={menuDescription ?? t('settings.editSettings.successMenu.description')}
      onPressMainBtn={finish}
      onCloseModal={finish}
    />
  );

  // The caller has to render the returned element; calling openSuccessModal alone shows nothing.
  return { successMenuModal, openSuccessModal: show };
}
