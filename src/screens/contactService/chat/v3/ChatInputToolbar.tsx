/*
 * Chooses what stands below the conversation: a notice, the field to write in, two buttons to go
 * on after a chat, or the list of topics. The first case that fits wins, so their order is a rule
 * of its own. The chat's state comes in as a prop, the last topic and the availability come from
 * the store, and the wish for a new enquiry is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ChatNotice } from '../input/ChatNotice';
import { Composer, TOOLBAR_HEIGHT } from '../input/Composer';
import { useChatSurveyEntry } from '../input/useChatSurveyEntry';
import { TopicList } from './TopicList';
import type { ChatViewModel } from './useChatView';
import '../texts';

/**
 * The outer style shares the row equally between two pills. The inner one has a minimum height, so
 * that a label which wraps can make its pill taller.
 */
function PillButton({ label, isFilled, onPress }: { label: string; isFilled?: boolean; onPress: () => void }) {
  return (
    <PressableOpacity onPress={onPress} rootStyle={styles.half} viewStyle={[styles.pill, isFilled && styles.filled]}>
      <Text type={isFilled ? 'Label1BoldWhite' : 'Label1BoldBlack'} textAlign="center">
        {label}
      </Text>
    </PressableOpacity>
  );
}

function RateButton() {
  const t = useTranslation();
  const { hasSurveyButton, openSurvey } = useChatSurveyEntry();
  // Both toolbars that use this may then stand without a button above them, so neither needs to
  // ask about the survey itself.
  if (!hasSurveyButton) return null;
  return <Button label={t('contactService.appSurvey.cta.rateOurService')} isCapsule onPress={openSurvey} />;
}

/** As high as what is about to take its place, so that the conversation above stays where it is. */
export const LoadingToolbar = ({ hasEnded }: { hasEnded: boolean }) => (
  <>
    {hasEnded && <RateButton />}
    <View style={styles.loading}>
      <LoadingWheel size={Spacings.XL} />
    </View>
  </>
);

function InactiveToolbar({ onContinue, onNewEnquiry }: { onContinue: () => void; onNewEnquiry: () => void }) {
  const t = useTranslation();

  return (
    <>
      <RateButton />
      <View style={styles.row}>
        <PillButton isFilled label={t('contactService.chat.v3.continue')} onPress={onContinue} />
        <PillButton label={t('contactService.chat.v3.newEnquiry')} onPress={onNewEnquiry} />
      </View>
    </>
  );
}

export function ChatInputToolbar({ chat }: { chat: ChatViewModel }) {
  const t = useTranslation();
  // A last topic, whatever its value, marks a customer who has something to go back to.
  const hasLastTopic = useTypedSelector((state) => state.chatV3.lastTopic !== undefined);
  const isChatAvailable = useTypedSelector((state) => state.contactCentreConfig.isChatAvailable);
  // Kept in the component, so it is false again when the toolbar is mounted anew, for instance
  // after LoadingToolbar has stood in its place.
  const [isNewEnquiry, setIsNewEnquiry] = useState(false);

  // Comes first: with a failed connection the composer stays away even if isInputReady is true.
  if (chat.isConnectionFailed)
    return <ChatNotice text={t('contactService.chat.notConnected')} onRetry={chat.reconnect} />;
  // Asked before availability, so a chat that is already open can go on when no new one may begin.
  if (chat.isInputReady) return <Composer onSend={(draft) => chat.sendMessages([draft])} />;
  if (!isChatAvailable) return <ChatNotice text={t('contactService.chat.unavailable')} />;
  // Without a last topic this is skipped and the topics show at once. With one, they wait for the
  // press on the new enquiry.
  if (hasLastTopic && !isNewEnquiry) {
    return <InactiveToolbar onContinue={chat.continueLastTopic} onNewEnquiry={() => setIsNewEnquiry(true)} />;
  }
  // The list can be closed if there is a last topic, since closing leads back to the two buttons.
  // A customer without one has nothing behind the list.
  return (
    <TopicList
      topics={chat.topics}
      onSelect={chat.selectTopic}
      onCancel={hasLastTopic ? () => setIsNewEnquiry(false) : undefined}
    />
  );
}

const styles = StyleSheet.create({
  loading: { height: TOOLBAR_HEIGHT, justifyContent: 'center' },
  row: { flexDirection: 'row', gap: Spacings.S },
  half: { flex: 1 },
  pill: {
    minHeight: TOOLBAR_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: Spacings.S,
    borderRadius: TOOLBAR_HEIGHT / 2,
    borderWidth: 2,
    borderColor: Colors.Primary.black,
    backgroundColor: Colors.Primary.white,
  },
  filled: { backgroundColor: Colors.Primary.black },
});
