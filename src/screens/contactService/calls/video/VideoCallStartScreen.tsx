import '../texts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import type { VideoCallStartScreenProps } from '#/auth/videoVerification/videoCallViews';
import { useTranslation } from '#/core/texts/useTranslation';

export function VideoCallStartScreen(props: VideoCallStartScreenProps) {
  const t = useTranslation();

  return (
    <ExplanationPage
      picture="videoCall"
      title={t('contactService.video.start.title')}
      description={t('contactService.video.start.description')}
      tips={[
        { icon: 'idCard', text: t('contactService.video.start.tip.idCard') },
        { icon: 'camera', text: t('contactService.video.start.tip.place') },
        { icon: 'lockOn', text: t('contactService.video.start.tip.code') },
      ]}
      primaryBtn={{ label: props.startButtonLabel, onPress: props.onStart }}
      tertiaryBtn={{ label: props.cancelButtonLabel, onPress: props.onCancel }}
    />
  );
}
