import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ColorType } from '#/designKit/typography/FontType';
import { EndCallActionButton, MuteActionButton, SpeakerPhoneActionButton } from '../../controls/actionButtons';
import { VoiceCallTimer } from '../VoiceCallTimer';
import { toggleMute, toggleSpeakerPhone } from '../voiceCallActions';

const CONTROL = { size: 64, iconSize: 28, textColor: ColorType.Black };

const switchLook = (isToggled: boolean) => ({
  ...CONTROL,
  isToggled,
  tintColor: isToggled ? Colors.Primary.white : Colors.Primary.black,
});

type Props = { onEndCall: () => void };

function SpeakerButton() {
  const dispatch = useTypedDispatch();
  const isActive = useTypedSelector((state) => state.voiceCall.isSpeakerPhoneActive);
  return <SpeakerPhoneActionButton {...switchLook(isActive)} onPress={() => dispatch(toggleSpeakerPhone())} />;
}

export function VoiceCallConnectingPanel({ onEndCall }: Props) {
  const t = useTranslation();

  return (
    <View style={styles.panel}>
      <Text type="Label1LightGrey700" textAlign="center" mx="L">
        {t('contactService.voicecall.connecting')}
      </Text>
      <Divider mx="L" />
      <View style={styles.apart}>
        <SpeakerButton />
        <EndCallActionButton {...CONTROL} onPress={onEndCall} />
      </View>
    </View>
  );
}

export function VoiceCallActionPanel({ onEndCall }: Props) {
  const dispatch = useTypedDispatch();
  const isMuted = useTypedSelector((state) => state.voiceCall.isMuted);

  return (
    <View style={styles.panel}>
      <VoiceCallTimer />
      <View style={styles.buttons}>
        <MuteActionButton {...switchLook(isMuted)} onPress={() => dispatch(toggleMute())} />
        <SpeakerButton />
        <EndCallActionButton {...CONTROL} onPress={onEndCall} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: Spacings.L, paddingBottom: Spacings.L },
  apart: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: Spacings.XXL + Spacings.L },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
