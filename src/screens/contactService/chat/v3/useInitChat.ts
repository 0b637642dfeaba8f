/*
 * Looks up the customer's conversations, connects the active one if there is one, and notes the
 * latest topic in the store. An error in the lookup or the connection rejects initChat before the
 * chat is marked as initialised, and handling it is left to the caller.
 */
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import { getConversationChatListFromGql } from '../state/chatApi';
import { CHAT_LOGGER_TAG } from '../state/chatConstants';
import { setChatThreadId, setIsInitialized, setLastTopic } from '../state/chatV3Slice';

export function useInitChat({ connectTwilioConversation }: { connectTwilioConversation(sid: string): Promise<void> }) {
  const dispatch = useTypedDispatch();

  async function initChat() {
    Logger.debug('Init chat', {}, CHAT_LOGGER_TAG);
    const { conversations } = await getConversationChatListFromGql(1);
    const active = conversations.find(({ chatLifeCycleStatus }) => chatLifeCycleStatus === ChatLifecycleStatus.Active);
    dispatch(setLastTopic(conversations[0]?.topic));

    if (active?.channelSid && active.chatThreadId) {
      await connectTwilioConversation(active.channelSid);
      // Set only after the connection stands: useStartUpChat takes a thread id without a recorded
      // failure to mean that nothing is left to do.
      dispatch(setChatThreadId(active.chatThreadId));
    }
    dispatch(setIsInitialized(true));
    Logger.debug('Init chat complete', {}, CHAT_LOGGER_TAG);
  }

  return { initChat };
}
