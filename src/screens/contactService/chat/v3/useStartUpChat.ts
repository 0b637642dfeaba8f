/*
 * Decides whether the chat needs connecting and runs initChat if so, lending it a connect function
 * that also marks the history as stale. An error in initChat goes to the store instead of the
 * caller, so a resolved promise does not prove a connection; isConnectionFailed tells.
 */
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { shareWork } from '../service/shareWork';
import { markHistoryStale, setIsConnectionFailed } from '../state/chatV3Slice';
import { connectTwilioConversation, reportConnectionFailure } from './conversationActions';
import { useInitChat } from './useInitChat';

/**
 * Held at module level so that every component using the hook goes through the same instance.
 */
const startTogether = shareWork();

const startUp =
  (initChat: () => Promise<void>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { chatThreadId, isConnectionFailed } = getState().chatV3;
    if (chatThreadId && !isConnectionFailed) return;

    // The flag was read before the reset below, so a retry still knows that the last connection
    // failed.
    if (isConnectionFailed) dispatch(markHistoryStale());
    dispatch(setIsConnectionFailed(false));
    await dispatch(
      startTogether(() => initChat().catch((error: unknown) => void dispatch(reportConnectionFailure(error)))),
    );
  };

/** Connects the open conversation, unless that is done or under way. The login and the screen both ask for it. */
export function useStartUpChat(): () => Promise<void> {
  const dispatch = useTypedDispatch();
  const { initChat } = useInitChat({
    async connectTwilioConversation(sid) {
      await dispatch(connectTwilioConversation(sid));
      dispatch(markHistoryStale());
    },
  });
  return () => dispatch(startUp(initChat));
}
