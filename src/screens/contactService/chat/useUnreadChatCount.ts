import { useTypedSelector } from '#/core/state/hooks';
import { useIsChatV3 } from './useIsChatV3';

export function useUnreadChatCount(): number | undefined {
  const isChatV3 = useIsChatV3();
  return useTypedSelector((state) => (isChatV3 ? state.chatV3.unreadCount : state.chat.unreadChatCount || undefined));
}
