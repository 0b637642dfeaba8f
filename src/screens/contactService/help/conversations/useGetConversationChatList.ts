/*
 * Loads conversations through the store and sorts them into active, ended with unread messages,
 * and ended and read. Effects decide when to read, the refresh action fills the store, and the
 * returned groups are derived from it on each render. Paging works by raising the shown count,
 * which itself causes a larger read.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { refreshContactCentre } from '../../chat/service/contactCentreActions';
import { markConversationReadInGql } from '../../chat/state/chatApi';
import { setShouldRefeshChatList } from '../../chat/state/chatSlice';

const PAGE_SIZE = 20;

const logFailure = (error: unknown) => Logger.warn(error, {}, { squad: Squad.OPS_TECH, journey: Journey.HELP_CENTRE });

/**
 * The latest conversations, read again whenever the screen comes back or the chat has news. It also renews which
 * channels are open.
 */
export function useGetConversationChatList() {
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const isStale = useTypedSelector((state) => state.chat.shouldRefeshChatList);
  // Joined into one string, the two counts compare by value, so the selector causes a render only
  // when one of them changes.
  const unreadInChat = useTypedSelector((state) => `${state.chat.unreadChatCount}/${state.chatV3.unreadCount}`);
  const conversations = useTypedSelector((state) => state.chat.conversations);
  const [shownCount, setShownCount] = useState(PAGE_SIZE);
  const [hasError, setHasError] = useState(false);

  // The returned promise resolves after a failed refresh too, so callers must look at hasError.
  function refetch() {
    // One more than is shown tells whether there are others.
    return dispatch(refreshContactCentre(shownCount + 1)).then(
      () => setHasError(false),
      (error: unknown) => {
        logFailure(error);
        setHasError(true);
      },
    );
  }

  // Lets the effect below call the newest refetch, with the current shownCount, without running
  // again on each render.
  const read = useEffectEvent(refetch);
  // A change of this value starts a read. A stale list makes it false until the second effect
  // clears the flag, and the switch back to a string then triggers a read even if no count has
  // changed.
  const occasion = isFocused && !isStale && `${unreadInChat}/${shownCount}`;
  useEffect(() => {
    if (occasion) void read();
  }, [occasion]);
  useEffect(() => {
    if (isFocused && isStale) dispatch(setShouldRefeshChatList(false));
  }, [isFocused, isStale, dispatch]);

  // Drops the extra item asked for, so it appears in no group and adds nothing to the unread sum.
  const all = conversations?.slice(0, shownCount) ?? [];
  const ended = all.filter(({ status }) => status !== ChatLifecycleStatus.Active);

  return {
    activeChat: all.find(({ status }) => status === ChatLifecycleStatus.Active),
    endedChatWithNewResponse: ended.filter(({ unreadCount }) => unreadCount > 0),
    endedChat: ended.filter(({ unreadCount }) => unreadCount === 0),
    unreadCount: all.reduce((sum, { unreadCount }) => sum + unreadCount, 0),
    showMore:
      conversations && conversations.length > shownCount ? () => setShownCount(shownCount + PAGE_SIZE) : undefined,
    // Failures are only logged, because the caller does not wait for the result.
    resetUnreadCount: (chatThreadId: string) => void markConversationReadInGql(chatThreadId).catch(logFailure),
    loading: !conversations && !hasError,
    hasError,
    refetch,
  };
}
