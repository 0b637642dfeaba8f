import type { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from './PopupAlert';

type Props = { launcher: ReturnType<typeof useLaunchUrl>; description?: string };

/** Asks the launcher's question before an address outside the app is opened. */
export function ExternalLinkPopup({ launcher, description }: Props) {
  const t = useTranslation();
  const { strings, shouldShowExternalPopup, onPressExternalUrl, onDismissPopup } = launcher;

  return (
    <PopupAlert
      isVisible={shouldShowExternalPopup}
      title={t(strings.title)}
      description={description ?? t(strings.description)}
      primaryButton={{ label: t(strings.primaryButtonCta), onPress: onPressExternalUrl }}
      secondaryButton={{ label: t(strings.secondaryButtonCta), onPress: onDismissPopup }}
      onCancel={onDismissPopup}
    />
  );
}
