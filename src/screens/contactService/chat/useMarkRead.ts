import { useEffect } from 'react';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { markChatRead } from './service/contactCentreActions';
import type { ChatMessage } from './state/ChatMessage';
import { SYSTEM_IDENTITY } from './state/chatConstants';

/** Tells the bank that the customer has seen its newest reply, or it would be unread again at the next login. */
export function useMarkRead(messages: readonly ChatMessage[], chatThreadId?: string): void {
  const dispatch = useTypedDispatch();
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const isShown = useIsShown();
  const newestReplyId = messages.find(({ user }) => user._id !== customerId && user._id !== SYSTEM_IDENTITY)?._id;

  useEffect(() => {
    if (isShown && newestReplyId) void dispatch(markChatRead(chatThreadId));
  }, [isShown, newestReplyId, chatThreadId, dispatch]);
}
