import '../texts';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { VerificationCallProps } from '#/auth/videoVerification/videoCallViews';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { useHotline } from '#/core/device/useHotline';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  resetToInitialState,
  resetToInitialStateWithoutRebinding,
  type VideoCallState,
} from '#/domain/service/videoCall/videoCallSlice';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import { TwilioVideoCallState } from '#/platform/calls/types';
import { getCallFailure } from './getCallFailure';
import { usePermissionsForVideo } from './usePermissionsForVideo';
import { VideoCallScreen } from './VideoCallScreen';

type Stage = 'askingPermission' | 'refusedPermission' | 'calling' | 'hungUp';
type Notice = { picture: ImageType; titleTransKey: TextKey; descriptionTransKey: TextKey; canCallAgain?: boolean };

const NO_PERMISSION: Notice = {
  picture: 'camera',
  titleTransKey: 'contactService.video.call.noPermission.title',
  descriptionTransKey: 'contactService.video.call.noPermission.description',
};

const ENDED: Notice = {
  picture: 'videoCall',
  titleTransKey: 'contactService.video.call.ended.title',
  descriptionTransKey: 'contactService.video.call.ended.description',
};

/** Why no call is running, if none is. */
function getNotice(stage: Stage, videoCall: VideoCallState): Notice | undefined {
  if (stage === 'askingPermission') return undefined;
  if (stage === 'refusedPermission') return NO_PERMISSION;
  const failure = getCallFailure(videoCall);
  if (failure) return { picture: 'error', ...failure };
  const hasEnded = stage === 'hungUp' || videoCall.callState === TwilioVideoCallState.ParticipantDidDisconnect;
  return hasEnded ? ENDED : undefined;
}

/** The call of a verification. When it has ended the customer stays, to enter the code or to call again. */
export function VerificationCall({ subject, onLeave }: VerificationCallProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [stage, setStage] = useState<Stage>('askingPermission');
  const videoCall = useTypedSelector((state) => state.videoCall);
  const { requestAllPermissions, requestPermissionModal } = usePermissionsForVideo();

  function call() {
    setStage('askingPermission');
    void requestAllPermissions(
      () => {
        dispatch(resetToInitialStateWithoutRebinding());
        setStage('calling');
      },
      () => setStage('refusedPermission'),
    );
  }

  const hotline = useHotline();
  const again = { label: t('contactService.video.call.again'), onPress: call };

  useEffectOnce(call);
  useEffect(() => () => void dispatch(resetToInitialState()), [dispatch]);

  const notice = getNotice(stage, videoCall);
  useAnnouncement(notice && `${t(notice.titleTransKey)} ${t(notice.descriptionTransKey)}`);

  return (
    <>
      {stage === 'calling' && !notice && (
        <VideoCallScreen subject={subject} onLeave={onLeave} onHangUp={() => setStage('hungUp')} />
      )}
      {notice && (
        <ScrollView role="alert" contentContainerStyle={styles.notice}>
          <Illustration imageType={notice.picture} imageSize="DRAWER" />
          <Text type="H3BoldBlack" role="heading" textAlign="center" mt="S">
            {t(notice.titleTransKey)}
          </Text>
          <Text type="BodyLightGrey700" textAlign="center">
            {t(notice.descriptionTransKey)}
          </Text>
          <Button type="secondary" mt="M" {...(notice.canCallAgain === false && hotline ? hotline.button : again)} />
        </ScrollView>
      )}
      {requestPermissionModal}
    </>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.S, padding: Spacings.L },
});
