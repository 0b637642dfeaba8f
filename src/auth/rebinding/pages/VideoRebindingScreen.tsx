import '../texts';
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SMS_OTP_LENGTH } from '#/auth/authenticator/constants';
import { useCodeEntry } from '#/auth/factorPages/useCodeEntry';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { AnimatedBottomUpModal } from '#/designKit/modal/AnimatedBottomUpModal';
import { CodeInput } from '#/designKit/numericInput/CodeInput';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useKeyboardOverlap } from '#/platform/keyboard/useKeyboardOverlap';
import { RebindingVideoCall, type RebindingVideoCallProps } from '../RebindingVideoCall';

export type VideoRebindingParams = RebindingVideoCallProps & { onSubmitCode: (code: string) => Promise<unknown> };

/** The call, with the field for the code that the agent reads out at its end. */
function VideoRebindingScreen({ onSubmitCode, ...call }: VideoRebindingParams) {
  const t = useTranslation();
  const insets = useSafeAreaInsets();
  const screen = useRef<ComponentRef<typeof View>>(null);
  const keyboardOverlap = useKeyboardOverlap(screen);
  const entry = useCodeEntry(onSubmitCode);

  return (
    <View ref={screen} style={styles.screen}>
      <TopNavBar
        theme="light"
        headerBackgroundColor={Colors.Primary.black}
        centerComponent={t('iam.deviceRebinding.videoCall.title')}
        leftComponent={{ icon: 'close', onPress: call.onLeave }}
      />
      <View style={styles.call}>
        <RebindingVideoCall {...call} />
      </View>
      <View style={[styles.codePanel, { paddingBottom: Math.max(keyboardOverlap, insets.bottom) + Spacings.XL }]}>
        <Text type="H4MediumBlack" textAlign="center" px="L">
          {t('iam.deviceRebinding.videoCall.codePrompt')}
        </Text>
        <CodeInput
          {...entry}
          autoFocus={false}
          isLabelHidden
          label={t('iam.deviceRebinding.videoCall.codeLabel')}
          length={SMS_OTP_LENGTH}
        />
      </View>
    </View>
  );
}

/** The call has no way back to the page that opened it: it ends with the code, or the customer leaves the flow. */
export function useVideoRebindingCall(params: VideoRebindingParams) {
  const t = useTranslation();
  const [isVisible, setIsVisible] = useState(false);

  const videoRebindingCallModal = (
    <AnimatedBottomUpModal isVisible={isVisible} aria-label={t('iam.deviceRebinding.videoCall.title')}>
      <VideoRebindingScreen {...params} />
    </AnimatedBottomUpModal>
  );
  return { videoRebindingCallModal, showVideoRebindingCall: () => setIsVisible(true) };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.black },
  call: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  codePanel: {
    gap: Spacings.S,
    paddingTop: Spacings.L,
    borderTopLeftRadius: Theme.borderRadius.xxl,
    borderTopRightRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
});
