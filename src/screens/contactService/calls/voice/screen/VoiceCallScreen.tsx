import '../../texts';
import '../texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { VoiceCallEvents } from '#/core/analytics/AnalyticsEvent';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import type { IconButton } from '#/designKit/topNavBar/types';
import { HelpPage } from '../../../HelpPage';
import { CallAvatar } from '../../CallAvatar';
import { trackVoiceCall } from '../trackVoiceCall';
import { endCall } from '../voiceCallActions';
import { CallOutcome } from './CallOutcome';
import { VoiceCallActionPanel, VoiceCallConnectingPanel } from './panels';
import { useVoiceCallScreen } from './useVoiceCallScreen';

export function VoiceCallScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { stage, call, callAgain } = useVoiceCallScreen();

  if (stage !== 'connecting' && stage !== 'inCall') {
    return (
      <HelpPage title={t('contactService.voicecall.title')} leave={CloseButtonProps} hasOwnFooter>
        <CallOutcome outcome={stage} onCallAgain={callAgain} />
      </HelpPage>
    );
  }

  function hangUp() {
    trackVoiceCall(VoiceCallEvents.VOICE_END_CALL);
    dispatch(endCall());
    NavigationService.goBack();
  }

  const isConnected = call.callState !== null;
  const minimise: IconButton = {
    icon: 'chevronDown',
    label: t('contactService.voicecall.minimise'),
    isHidden: !isConnected,
    onPress: () => NavigationService.goBack(),
  };
  const waitingStatus = t(isConnected ? 'contactService.call.waiting' : 'contactService.voicecall.calling');

  return (
    <HelpPage title={t('contactService.voicecall.title')} leave={minimise}>
      <ScrollView tabIndex={0} alwaysBounceVertical={false} style={styles.call} contentContainerStyle={styles.avatar}>
        <CallAvatar
          name={call.agentName}
          status={stage === 'inCall' ? t('contactService.call.customerCare') : waitingStatus}
          isRinging={stage === 'connecting'}
        />
        {call.topic?.infoText ? (
          <Text type="Label1MediumBlack" textAlign="center" mt="M" mx="L">
            {t('contactService.voicecall.topic', { topic: call.topic.infoText })}
          </Text>
        ) : null}
      </ScrollView>
      <View style={styles.panel}>
        {stage === 'inCall' ? (
          <VoiceCallActionPanel onEndCall={hangUp} />
        ) : (
          <VoiceCallConnectingPanel onEndCall={hangUp} />
        )}
      </View>
    </HelpPage>
  );
}

const styles = StyleSheet.create({
  call: { flex: 2 },
  avatar: { flexGrow: 1, justifyContent: 'center' },
  panel: { flex: 1, minHeight: 220, justifyContent: 'flex-end' },
});
