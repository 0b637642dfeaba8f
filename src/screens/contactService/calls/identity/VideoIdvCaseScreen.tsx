import './texts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { useHotline } from '#/core/device/useHotline';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TwilioVideoCallState } from '#/platform/calls/types';
import { HelpPage } from '../../HelpPage';
import { CallTimer } from '../CallTimer';
import { getCallFailure } from '../video/getCallFailure';
import { VideoCallScreen } from '../video/VideoCallScreen';
import { leaveIdentityCall, resetIdentityCall } from './identityCallActions';
import { VideoCallEnded } from './VideoCallEnded';

export function VideoIdvCaseScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const hotline = useHotline();
  const videoCall = useTypedSelector((state) => state.videoCall);
  const { callState, callStartTime, staffIdentifier } = videoCall;
  const [hasEnded, setHasEnded] = useState(false);
  if (!hasEnded && callState === TwilioVideoCallState.ParticipantDidDisconnect) setHasEnded(true);

  useBackHandler();

  useEffect(() => () => dispatch(resetIdentityCall()), [dispatch]);

  if (hasEnded) return <VideoCallEnded />;

  const title = t('contactService.videoCall.acceptance.navTitle');
  const backToInvitation = () => NavigationService.goBack();

  const failure = getCallFailure(videoCall);
  if (failure) {
    const again = { label: t('contactService.videoCall.tryAgain'), onPress: backToInvitation };
    return (
      <HelpPage title={title} leave={null} hasOwnFooter>
        <ExplanationPage
          picture="error"
          title={t(failure.titleTransKey)}
          description={t(failure.descriptionTransKey)}
          primaryBtn={failure.canCallAgain ? again : (hotline?.button ?? again)}
          tertiaryBtn={{ label: t('contactService.videoCall.backHome'), onPress: () => dispatch(leaveIdentityCall()) }}
        />
      </HelpPage>
    );
  }

  const timer = callStartTime !== null && <CallTimer callStartTime={callStartTime} fontType="Label1LightGrey700" />;

  return (
    <HelpPage title={title} leave={null} action={timer}>
      <View style={styles.call}>
        <VideoCallScreen subject={{ staffIdentifier }} onLeave={backToInvitation} onHangUp={() => setHasEnded(true)} />
      </View>
    </HelpPage>
  );
}

const styles = StyleSheet.create({
  call: { flex: 1, marginHorizontal: Spacings.S, overflow: 'hidden', borderRadius: Theme.borderRadius.xxl },
});
