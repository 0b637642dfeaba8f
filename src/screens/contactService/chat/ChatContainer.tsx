import { useChatClient } from './service/useChatClient';
import { useIsChatV3 } from './useIsChatV3';
import { useResumeChat } from './useResumeChat';
import { MinimisedChatBar } from './v2/MinimisedChatBar';

/** Keeps an open chat going behind every screen of a customer who is logged in. */
export function ChatContainer({ hasRoomForBar }: { hasRoomForBar: boolean }) {
  const isChatV3 = useIsChatV3();
  useChatClient();
  useResumeChat();

  return hasRoomForBar && !isChatV3 ? <MinimisedChatBar /> : null;
}
