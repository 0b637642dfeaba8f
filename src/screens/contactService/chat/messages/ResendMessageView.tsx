/*
 * Offers to send a failed message of the customer again, or draws nothing. The store tells which
 * thread is open, the connection whether there is a channel, and the position whether the message
 * is the customer's own. Only if all of these allow it does the button appear, and a press hands
 * the message to onResend.
 */
import { StyleSheet } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Text } from '#/designKit/text/Text';
import { useChatConnection } from '../service/useChatConnection';
import { type ChatMessage, hasFailed } from '../state/ChatMessage';
import '../texts';

type Props = {
  currentMessage?: ChatMessage;
  nextMessage?: ChatMessage;
  position: 'left' | 'right';
  /** Left out for an ended conversation, which takes no more messages. */
  onResend?: (message: ChatMessage) => void;
};

export function ResendMessageView({ currentMessage, nextMessage, position, onResend }: Props) {
  const t = useTranslation();
  const isChannelReady = useChatConnection(({ channel }) => channel !== undefined);
  // A message of thread A loses its button while thread B is open. One without a thread id is not
  // held back by this comparison.
  const openThreadId = useTypedSelector((state) => state.chatV3.chatThreadId);
  // Whoever answers in the next conversation is somebody else, and was not meant.
  const isOfFormerChat = currentMessage?.chatThreadId !== undefined && currentMessage.chatThreadId !== openThreadId;
  if (
    isOfFormerChat ||
    !onResend ||
    !currentMessage ||
    position !== 'right' ||
    !hasFailed(currentMessage) ||
    !isChannelReady
  )
    return null;

  // The margins depend on who wrote the next message. The newest message has none after it and
  // takes those of last.
  return (
    <PressableOpacity
      onPress={() => onResend(currentMessage)}
      rootStyle={nextMessage?.user._id === currentMessage.user._id ? styles.between : styles.last}
    >
      <Text type="Label2MediumNegative">{t('contactService.chat.resendChat')}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  between: { marginTop: 8, marginBottom: 10 },
  last: { marginTop: 0, marginBottom: 16 },
});
