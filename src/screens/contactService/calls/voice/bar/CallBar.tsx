import '../texts';
import { StyleSheet, View } from 'react-native';
import { VoiceCallEvents } from '#/core/analytics/AnalyticsEvent';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { trackVoiceCall } from '../trackVoiceCall';
import { VoiceCallTimer } from '../VoiceCallTimer';
import { CALL_BAR_HEIGHT, TouchableCallBar } from './TouchableCallBar';

function returnToCall() {
  trackVoiceCall(VoiceCallEvents.VOICE_TAP_MINIMIZE_CALL_BAR);
  NavigationService.closeDrawer();
  // The bar lies above every page, so the customer may press it over an approval too.
  NavigationService.navigateAtOnce(Routes.VoiceCall);
}

export function VoiceCallBar() {
  const t = useTranslation();
  const { agentName, isMuted } = useTypedSelector((state) => state.voiceCall);

  const description = (
    <View style={styles.row}>
      <Icon name={isMuted ? 'mute' : 'phone'} size={Spacings.M} />
      <Text type="Label2MediumBlack">
        {t(agentName === null ? 'contactService.voicecall.bar.waiting' : 'contactService.voicecall.bar.inCall')}
      </Text>
      <VoiceCallTimer fontType="Label2BoldBlack" />
    </View>
  );

  return <TouchableCallBar descriptionComponent={description} onPress={returnToCall} />;
}

export function CallBar() {
  const isShown = useTypedSelector(({ callBar }) => callBar.isActive && callBar.type === 'voice');
  return isShown ? <VoiceCallBar /> : null;
}

const styles = StyleSheet.create({
  row: {
    height: CALL_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
  },
});
