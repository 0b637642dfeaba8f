import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import type { BiometricPrompt } from '#/platform/authenticator/standIn/prompts';
import '../texts';

/** The browser has no sensor, so it asks. */
export function BiometricSheet({ prompt }: { prompt: BiometricPrompt | null }) {
  const t = useTranslation();

  return (
    <PopupAlert
      isVisible={prompt !== null}
      isUninterrupted
      aboveComponent={<Icon name="fingerprint" size={56} color={Colors.Primary.brand} />}
      title={t('iam.authenticator.biometric.prompt')}
      description={t('iam.authenticator.biometric.browserHint')}
      primaryButton={{ label: t('iam.authenticator.biometric.confirm'), onPress: prompt?.confirm }}
      secondaryButton={{ label: t('common.cta.cancel'), onPress: prompt?.cancel }}
      onCancel={prompt?.cancel}
    />
  );
}
