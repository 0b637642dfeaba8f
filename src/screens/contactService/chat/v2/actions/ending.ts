/*
 * Ends a chat in two ways: when its channel goes inactive, and when the customer leaves the
 * screen. The first settles the state before anything is awaited, either showing the end in place
 * or resetting, then sets up the survey, drops upload timers and finally leaves and shuts down the
 * client. The second puts a running chat behind the minimised bar, or saves an ended one, before
 * it resets the screen's state.
 */
import { config } from '#/core/config/config';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import { setEnableChatSurveyEntry, setLatestChatInactiveChannelSid } from '../../../survey/conversationSurveySlice';
import { removeDeliveredCopies } from '../../files/fileTransfer';
import { TwilioChatService } from '../../service/TwilioChatService';
import type { ChatMessage } from '../../state/ChatMessage';
import { CHAT_LOGGER_TAG, VisibilityStatus } from '../../state/chatConstants';
import * as chat from '../../state/chatSlice';
import { checkAndCleanChatInfo, writeDataToChatInfo } from './savedChats';
import { unscribeFileUploadCompletedEvent } from './sending';

export const handleChannelInactive =
  (
    identity: string | null,
    endedMessage: ChatMessage,
    visibility: VisibilityStatus | null,
    endedSid?: string,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Taken before the dispatches below, so the message for the list and the timers belong to the
    // chat as it was when it ended, whatever the resets change.
    const { channelSid, messages, chatFileUploadTimeouts } = getState().chat;
    // The list is newest first. System lines and the customer's own unsent messages are skipped:
    // with an unsent "Bye" above a reply "Hi", the result is "Hi".
    const latest = messages.find(({ system, user, sent }) => !system && (user._id !== identity || sent));
    const isInForeground = visibility === VisibilityStatus.FOREGROUND;
    TwilioChatService.removeMemberLeftEvent();

    if (isInForeground) {
      dispatch(chat.setSystemMessage(endedMessage));
      dispatch(chat.setChatEnded());
      // Before anything is awaited: the customer may leave, and the chat be saved as it stands.
      dispatch(chat.updateUnsentMessageStatusWhenChatEnd());
    } else {
      dispatch(channelSid ? chat.resetStateWhenEndChat() : chat.resetChatStateWithoutChatInfo());
    }

    // An older chat that is being read keeps its own offer to rate it.
    const isReadingAnother = !isInForeground && getState().chat.chatStatus === ChatLifecycleStatus.Dead;
    if (!isReadingAnother) {
      if (endedSid) dispatch(setLatestChatInactiveChannelSid(endedSid));
      dispatch(setEnableChatSurveyEntry(true));
    }
    if (config.enableHandleChatListAfterEnding) dispatch(chat.setEndChatInfo(endedSid ?? null, latest ?? null));

    // A timer left running would call its timeout handler later, against whatever chat is in the
    // state by then.
    for (const [id, timer] of Object.entries(chatFileUploadTimeouts)) {
      clearTimeout(timer);
      dispatch(chat.removeTimeoutFromChatFileUploadRequest(id));
    }
    dispatch(chat.setCurrentActiveChat(null));
    dispatch(unscribeFileUploadCompletedEvent());
    dispatch(chat.setShouldRefeshChatList(true));

    const client = TwilioChatService.getClient();
    if (identity) {
      // A failed leave is logged and swallowed, so the shutdown below is still reached.
      await TwilioChatService.removeChannelMember(identity).catch((error) => Logger.warn(error, {}, CHAT_LOGGER_TAG));
    }
    // A resume may have connected anew in the meantime.
    if (TwilioChatService.getClient() === client) TwilioChatService.shutdownInstance();
  };

export const clearStateExitChatV2Screen = (): AppThunk => (dispatch, getState) => {
  const { chatStatus, isExistingChat, messages, inactiveMessages } = getState().chat;
  void removeDeliveredCopies([...messages, ...inactiveMessages]);

  if (chatStatus === ChatLifecycleStatus.Active && isExistingChat) {
    dispatch(chat.setVisibilityStatus(VisibilityStatus.MINIMISED));
    dispatch(chat.setShouldShowMinimisedBar(true));
  }
  if (chatStatus === ChatLifecycleStatus.Dead && config.maxSavedConversations > 0) {
    // Room is made before writing. In the other order, a full list would already contain this
    // thread, and the clean-up would delete the copy just written. Both steps read the chat state,
    // so they also precede the reset.
    dispatch(checkAndCleanChatInfo());
    dispatch(writeDataToChatInfo());
  }
  dispatch(isExistingChat ? chat.resetStateFromChatV2() : chat.resetChatStateWithoutChatInfo());
  dispatch(chat.setStaffIdentifier(null));
};
