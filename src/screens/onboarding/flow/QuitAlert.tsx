import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';

type Props = { isVisible: boolean; onCancel: () => void; onQuit: () => void };

export function QuitAlert({ isVisible, onCancel, onQuit }: Props) {
  const t = useTranslation();

  return (
    <PopupAlert
      isVisible={isVisible}
      title={t('onboarding.quitAlert.title')}
      description={t('onboarding.quitAlert.message')}
      primaryButton={{ label: t('onboarding.quitAlert.stayCta'), onPress: onCancel }}
      secondaryButton={{ label: t('onboarding.quitAlert.quitCta'), onPress: onQuit }}
      onCancel={onCancel}
    />
  );
}
