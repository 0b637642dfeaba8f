import type { AppThunk } from '#/core/state/types';
import { type ConversationListener, TwilioChatService } from './TwilioChatService';

/** Listens for as long as this login lasts. A logout closes the line only a moment later, or never if that fails. */
export const followConversation =
  (sid: string, listener: ConversationListener): AppThunk<Promise<void>> =>
  (_, getState) => {
    const { logoutCount } = getState().auth;
    const isSameLogin = () => getState().auth.logoutCount === logoutCount;
    return TwilioChatService.syncChannel(sid, {
      onMessage: (message) => isSameLogin() && listener.onMessage(message),
      onMemberLeft: (identity) => isSameLogin() && listener.onMemberLeft?.(identity),
      onEnded: () => isSameLogin() && listener.onEnded(),
    });
  };
