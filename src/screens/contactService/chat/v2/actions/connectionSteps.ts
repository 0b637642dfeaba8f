import { AppError } from '#/core/errors/AppError';
import { Logger } from '#/core/log/Logger';
import { hasCustomerSessionSelector } from '#/core/state/authSelectors';
import type { AppThunk } from '#/core/state/types';
import { type ChannelMessage, TwilioErrors } from '#/platform/chat/types';
import { createChatEndedMessage, toChatMessage, translationOf } from '../../service/chatMessages';
import { followConversation } from '../../service/followConversation';
import { TwilioChatService } from '../../service/TwilioChatService';
import { determineFriendlyName } from '../../service/useAgentFriendlyName';
import { ChatErrorCodes } from '../../state/ChatErrorCodes';
import { getActiveChatByCustomerFromGql, getChatTokenFromGql, startChatConversationFromGql } from '../../state/chatApi';
import { CHAT_LOGGER_TAG, VisibilityStatus } from '../../state/chatConstants';
import * as chat from '../../state/chatSlice';
import { findMessage } from '../../state/messageLists';
import type { ContactTopic } from '../../state/topics';
import { getContactTopic } from '../../state/topics';
import { handleChannelInactive } from './ending';

type Step<Result = void> = AppThunk<Promise<Result>>;

const MAX_ATTEMPTS = 3;

/** The last failure reaches the customer as an alert, which leads back when there is nothing to stay for. */
export const resetStateAndNavigateBackIfNeeded =
  (attempt: number, errorCode: ChatErrorCodes, error: unknown, shouldNavigateBack = true): AppThunk =>
  (dispatch) => {
    Logger.warn(error, { errorCode, attempt }, CHAT_LOGGER_TAG);
    if (attempt < MAX_ATTEMPTS) return;
    if (errorCode === ChatErrorCodes.chatHasBeenClosed) {
      dispatch(chat.resetStateWhenEndChat());
      dispatch(chat.setShouldRefeshChatList(true));
    }
    if (shouldNavigateBack) dispatch(chat.setErrorCode(errorCode));
  };

type Attempts<Result> = {
  run(attempt: number): Promise<Result>;
  codeOf(error: unknown): ChatErrorCodes;
  shouldNavigateBack?: boolean;
};

/** Never throws. It gives nothing after the third failure, and gives up at a logout. */
const withAttempts =
  <Result>({ run, codeOf, shouldNavigateBack }: Attempts<Result>): Step<Result | undefined> =>
  async (dispatch, getState) => {
    for (let attempt = 1; attempt <= MAX_ATTEMPTS; attempt++) {
      try {
        return await run(attempt);
      } catch (error) {
        if (!hasCustomerSessionSelector(getState())) break;
        dispatch(resetStateAndNavigateBackIfNeeded(attempt, codeOf(error), error, shouldNavigateBack));
      }
    }
    return undefined;
  };

export const getChatToken =
  (shouldNavigateBack?: boolean): Step =>
  async (dispatch) => {
    const codeOf = () => ChatErrorCodes.unableToGetToken;
    const token = await dispatch(withAttempts({ run: getChatTokenFromGql, codeOf, shouldNavigateBack }));
    if (token) dispatch(chat.setChatToken(token));
  };

export const connectToClient =
  (shouldNavigateBack?: boolean): Step =>
  async (dispatch, getState) => {
    const { chatToken } = getState().chat;
    if (!chatToken || TwilioChatService.isClientReady()) return;

    async function run(attempt: number) {
      // The token that is held may have run out while the customer was writing.
      const token = (attempt === 1 && chatToken) || (await getChatTokenFromGql());
      await TwilioChatService.syncClient(token);
      dispatch(chat.setChatToken(token));
      dispatch(chat.setHasClientInit(true));
    }
    await dispatch(withAttempts({ run, codeOf: () => ChatErrorCodes.unableToConnectClient, shouldNavigateBack }));
  };

const receiveMessage =
  (received: ChannelMessage): AppThunk =>
  (dispatch, getState) => {
    const { messages, visibilityStatus, unreadChatCount } = getState().chat;
    const message = toChatMessage(getState(), received);
    // This chat writes its own line when it ends.
    if (message.system) return;
    dispatch(chat.addMessage(message));

    const isNewReply = !message.sent && !findMessage(messages, message._id);
    if (!isNewReply || visibilityStatus === VisibilityStatus.FOREGROUND) return;
    dispatch(chat.setUnreadChatCount((unreadChatCount ?? 0) + 1));
    dispatch(chat.setShouldRefeshChatList(true));
  };

export const syncTwilioChannel =
  (sid: string | null, shouldNavigateBack?: boolean): Step =>
  async (dispatch, getState) => {
    dispatch(chat.setEndChatInfo(null, null));
    if (!sid || !TwilioChatService.isClientReady()) return;

    const listener = {
      onMessage: (message: ChannelMessage) => dispatch(receiveMessage(message)),
      onMemberLeft: () => void dispatch(getMembersOfTwilioChannel(false)),
      onEnded() {
        const state = getState();
        const line = createChatEndedMessage(translationOf(state));
        void dispatch(handleChannelInactive(state.auth.customerId, line, state.chat.visibilityStatus, sid));
      },
    };
    const run = async () => {
      await dispatch(followConversation(sid, listener));
      dispatch(chat.setHasChannelInit(true));
    };
    const codeOf = (error: unknown) =>
      error instanceof Error && error.message === TwilioErrors.notFound
        ? ChatErrorCodes.chatHasBeenClosed
        : ChatErrorCodes.unableToConnectChannel;
    await dispatch(withAttempts({ run, codeOf, shouldNavigateBack }));
  };

/** With `isNeeded` off it only follows a change of agents, and its failure disturbs nothing. */
export const getMembersOfTwilioChannel =
  (isNeeded = true): Step =>
  async (dispatch, getState) => {
    const { customerId } = getState().auth;
    if (!TwilioChatService.isChannelReady() || !customerId) return;

    const code = ChatErrorCodes.unableToGetTwilioChannelMembers;
    async function run(attempt: number) {
      const found = await TwilioChatService.getUsersDescriptors().catch(() => undefined);
      if (found) return found;
      if (attempt === MAX_ATTEMPTS && isNeeded) TwilioChatService.shutdownInstance();
      throw new AppError(code);
    }
    const users = await dispatch(withAttempts({ run, codeOf: () => code, shouldNavigateBack: isNeeded }));
    if (!users) return;

    try {
      if (!users.some(({ identity }) => identity === customerId)) await TwilioChatService.makeChannelJoin();
      dispatch(
        chat.setMembers(users.map((user) => ({ ...user, friendlyName: determineFriendlyName(user.friendlyName) }))),
      );
    } catch (error) {
      dispatch(resetStateAndNavigateBackIfNeeded(1, code, error));
    }
  };

/** A conversation as it was started. One that was only found has no thread id yet. */
type Started = { sid: string; chatThreadId: string | null };

const startConversation =
  (topic: ContactTopic | null, chatThreadId: string | null): Step<Started> =>
  async (_, getState) => {
    const { chat: chatState, kivPlus } = getState();
    const sentTopic = topic && getContactTopic(topic.key, kivPlus.hasKivPlus);
    const started = sentTopic
      ? await startChatConversationFromGql(sentTopic, chatThreadId, chatState.staffIdentifier)
      : undefined;
    if (started?.sid) return { sid: started.sid, chatThreadId: started.chatThreadId };
    const debugMessage = 'Error get channelSid from startChatConversationFromGql';
    throw new AppError(ChatErrorCodes.unableToGetChannelSid, { debugMessage });
  };

/** A start whose answer was lost has opened a conversation all the same, so that one is looked for. */
export const getChannelSid =
  (topic: ContactTopic | null, chatThreadId: string | null): Step<Started | undefined> =>
  async (dispatch) => {
    const findOpenOne = async (startFailure: unknown) => {
      const sid = await dispatch(
        withAttempts({
          run: async () => (await getActiveChatByCustomerFromGql()) ?? Promise.reject(startFailure),
          codeOf: (error) =>
            error === startFailure
              ? ChatErrorCodes.unableToStartConversation
              : ChatErrorCodes.unableToGetActiveChatByCustomer,
        }),
      );
      return sid ? { sid, chatThreadId } : undefined;
    };
    const started = await dispatch(startConversation(topic, chatThreadId)).catch(findOpenOne);
    if (started) dispatch(chat.setChannelSid(started.sid));
    return started;
  };

export const connectPreviousTwilioChannel = (): Step => async (dispatch, getState) => {
  await dispatch(connectToClient());
  await dispatch(syncTwilioChannel(getState().chat.channelSid));
};

export function checkAndShutdownTwilioInstance(): void {
  if (TwilioChatService.isClientReady()) TwilioChatService.shutdownInstance();
}
