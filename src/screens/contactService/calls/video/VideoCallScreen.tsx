import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { ColorType } from '#/designKit/typography/FontType';
import { setIsMuted, setIsSpeakerPhoneActive, VideoCallScreenStatus } from '#/domain/service/videoCall/videoCallSlice';
import type { VideoViewHandle } from '#/platform/calls/types';
import { videoCalls } from '#/platform/calls/videoCalls';
import { CallAvatar } from '../CallAvatar';
import {
  EndCallActionButton,
  FlipCameraActionButton,
  MuteActionButton,
  SpeakerPhoneActionButton,
} from '../controls/actionButtons';
import { VideoCallConnectingPanel } from './VideoCallConnectingPanel';
import { followCallEvent, leaveCall, placeCall, type VideoCallSubject } from './videoCallActions';

const { VideoView } = videoCalls;

const GRADIENT_COLORS = ['rgba(0, 0, 0, 0.0)', 'rgba(0, 0, 0, 0.5)'] as const;
const CONTROL = { size: 56, iconSize: 26, tintColor: Colors.Primary.white, textColor: ColorType.White };
const OUTLINED = { ...CONTROL, borderColor: Colors.Primary.white };

type Props = {
  subject: VideoCallSubject;
  /** The customer has given up before an agent answered. */
  onLeave: () => void;
  onHangUp: () => void;
};

/** One call, from its ringing until the screen is removed. */
export function VideoCallScreen({ subject, onLeave, onHangUp }: Props) {
  const dispatch = useTypedDispatch();
  const { screenStatus, isMuted, isSpeakerPhoneActive } = useTypedSelector((state) => state.videoCall);
  const view = useRef<VideoViewHandle>(null);

  const call = useEffectEvent(() => dispatch(placeCall(view, subject)));
  useEffect(() => {
    void call();
    return () => void dispatch(leaveCall);
  }, [dispatch]);

  return (
    <View style={styles.screen}>
      <View style={StyleSheet.absoluteFill}>
        <VideoView
          ref={view}
          isMuted={isMuted}
          isSpeakerPhoneActive={isSpeakerPhoneActive}
          onCallEvent={(event) => dispatch(followCallEvent(event, subject))}
        />
      </View>

      {screenStatus === VideoCallScreenStatus.Incall ? (
        <SafeLinearGradient colors={GRADIENT_COLORS} style={styles.controls}>
          <MuteActionButton {...OUTLINED} isToggled={isMuted} onPress={() => dispatch(setIsMuted(!isMuted))} />
          <SpeakerPhoneActionButton
            {...OUTLINED}
            isToggled={isSpeakerPhoneActive}
            onPress={() => dispatch(setIsSpeakerPhoneActive(!isSpeakerPhoneActive))}
          />
          <FlipCameraActionButton {...OUTLINED} onPress={() => view.current?.flipCamera()} />
          <EndCallActionButton {...CONTROL} onPress={onHangUp} />
        </SafeLinearGradient>
      ) : (
        <>
          <View style={styles.avatar}>
            <CallAvatar />
          </View>
          <View style={styles.panel}>
            <VideoCallConnectingPanel onEndCallDidPress={onLeave} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.Primary.white },
  avatar: { flex: 2, justifyContent: 'flex-end', paddingBottom: Spacings.L },
  panel: { flex: 1 },
  controls: {
    height: '30%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-evenly',
    paddingBottom: Spacings.M,
  },
});
