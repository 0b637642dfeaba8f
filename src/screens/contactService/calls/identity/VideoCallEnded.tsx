import './texts';
import { logOut } from '#/auth/session/logOut';
import { HoldingTemplate } from '#/components/waitingScreen/HoldingTemplate';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';

export function VideoCallEnded() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  useStatusBar('light-content');

  return (
    <HoldingTemplate
      picture="videoCall"
      title={t('contactService.videoEnded.title')}
      description={t('contactService.videoEnded.description')}
      primaryBtn={{
        label: t('contactService.videoEnded.cta'),
        theme: 'dark',
        onPress: () => dispatch(logOut()),
      }}
    />
  );
}
