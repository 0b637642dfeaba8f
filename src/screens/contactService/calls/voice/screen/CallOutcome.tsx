import '../texts';
import '../voiceCallAppErrorTexts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { openAppSettings } from '#/core/device/permissions';
import { useHotline } from '#/core/device/useHotline';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';

const OUTCOMES = {
  ended: { picture: 'onboardingScheduleACall', texts: 'contactService.voicecall.ended' },
  unanswered: { picture: 'sorry', texts: 'contactService.voicecall.unanswered' },
  failed: { picture: 'offline', texts: 'contactService.voicecall.errors.GENERIC_ERROR' },
  notSupported: { picture: 'sorry', texts: 'contactService.voicecall.notSupported' },
  noPermission: { picture: 'sorry', texts: 'contactService.voicecall.errors.NO_MICROPHONE_PERMISSION' },
} as const;

type Props = { outcome: keyof typeof OUTCOMES; onCallAgain: () => void };

/** Why no call is running, and the ways on. */
export function CallOutcome({ outcome, onCallAgain }: Props) {
  const t = useTranslation();
  const hotline = useHotline();
  const { picture, texts } = OUTCOMES[outcome];
  useAnnouncement(t(`${texts}.title`));

  const done = { label: t('common.cta.done'), onPress: () => NavigationService.goBack() };
  const again = { label: t('contactService.voicecall.again'), onPress: onCallAgain };
  const buttons = {
    ended: { primaryBtn: done },
    unanswered: { primaryBtn: again, tertiaryBtn: hotline?.button },
    failed: { primaryBtn: again, tertiaryBtn: hotline?.button },
    notSupported: { primaryBtn: hotline?.button ?? done },
    noPermission: {
      primaryBtn: { label: t('contactService.voicecall.settings'), onPress: openAppSettings },
      tertiaryBtn: again,
    },
  };

  return (
    <ExplanationPage
      picture={picture}
      title={t(`${texts}.title`)}
      description={t(`${texts}.description`)}
      {...buttons[outcome]}
    />
  );
}
