import '#/auth/videoVerification/texts';
import '../texts';
import './texts';
import { useState } from 'react';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { HelpPage } from '../../HelpPage';
import { usePermissionsForVideo } from '../video/usePermissionsForVideo';
import { endCall } from '../voice/voiceCallActions';
import { isVideoCaseOpen, leaveIdentityCall, resetIdentityCall } from './identityCallActions';

export function VideoAcceptanceScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const runInFront = useRunInFront();
  const [stage, setStage] = useState<'invited' | 'checking' | 'noCase'>('invited');
  const { requestAllPermissions, requestPermissionModal } = usePermissionsForVideo();

  const leave = () => dispatch(leaveIdentityCall());
  useBackHandler({ backHandler: leave });

  function join() {
    // The microphone serves one call at a time.
    dispatch(endCall());
    dispatch(resetIdentityCall());
    NavigationService.navigateIfNecessary(Routes.VideoIdvCall);
  }

  async function accept() {
    setStage('checking');
    const isOpen = await dispatch(isVideoCaseOpen()).finally(() => setStage('invited'));
    // The customer may have declined meanwhile.
    if (isOpen) runInFront(() => void requestAllPermissions(join));
    else setStage('noCase');
  }

  return (
    <HelpPage
      title={t('contactService.videoCall.acceptance.navTitle')}
      leave={{ icon: 'close', onPress: leave }}
      hasOwnFooter
    >
      {stage === 'noCase' ? (
        <ExplanationPage
          picture="security"
          title={t('contactService.videoCall.noCase.title')}
          description={t('contactService.videoCall.noCase.description')}
          primaryBtn={{ label: t('contactService.videoCall.backHome'), onPress: leave }}
        />
      ) : (
        <ExplanationPage
          picture="videoCall"
          title={t('contactService.videoCall.acceptance.title')}
          description={t('contactService.videoCall.acceptance.description')}
          tips={[
            { icon: 'idCard', text: t('contactService.video.start.tip.idCard') },
            { icon: 'camera', text: t('contactService.video.start.tip.place') },
            { icon: 'lockOn', text: t('contactService.videoCall.acceptance.tip.passcode') },
          ]}
          primaryBtn={{
            label: t('contactService.videoCall.acceptance.accept'),
            isLoading: stage === 'checking',
            onPress: accept,
          }}
          tertiaryBtn={{ label: t('contactService.videoCall.acceptance.notNow'), onPress: leave }}
        />
      )}
      {requestPermissionModal}
    </HelpPage>
  );
}
