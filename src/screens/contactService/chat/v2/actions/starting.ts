import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import { refreshContactCentre } from '../../service/contactCentreActions';
import { shareWork } from '../../service/shareWork';
import { TwilioChatService } from '../../service/TwilioChatService';
import { CHAT_LOGGER_TAG } from '../../state/chatConstants';
import * as chat from '../../state/chatSlice';
import type { ContactTopic } from '../../state/topics';
import {
  connectToClient,
  getChannelSid,
  getChatToken,
  getMembersOfTwilioChannel,
  syncTwilioChannel,
} from './connectionSteps';
import { catchUp } from './history';
import { cleanChatInfoWithThreadId } from './savedChats';
import { subscribeFileUploadCompletedEvent } from './sending';

export const setNewInitiatedActiveChat =
  (topic: ContactTopic | null, chatThreadId: string | null): AppThunk =>
  (dispatch, getState) => {
    const { channelSid } = getState().chat;
    if (!topic || !chatThreadId || !channelSid) return;
    const date = new Date().toUTCString();
    const status = ChatLifecycleStatus.Active;
    dispatch(chat.setCurrentActiveChat({ topic: topic.key, message: '', date, chatThreadId, status, channelSid }));
  };

const connect: AppThunk<Promise<void>> = async (dispatch, getState) => {
  // Read first: the customer may open an older chat meanwhile, which has a topic and a thread of its own.
  const { topic, chatThreadId: continuedId } = getState().chat;
  if (!getState().chat.chatToken) await dispatch(getChatToken());
  await dispatch(connectToClient());
  if (!TwilioChatService.isClientReady()) return;

  const { channelSid } = getState().chat;
  const started = channelSid ? undefined : await dispatch(getChannelSid(topic, continuedId));
  const wasFound = started !== undefined && !started.chatThreadId;
  // The start's answer was lost, and attachments need the thread's id.
  const found = wasFound ? await dispatch(refreshContactCentre()).catch(() => undefined) : undefined;
  const chatThreadId = started?.chatThreadId ?? found?.chatThreadId ?? continuedId;
  if (getState().chat.chatStatus === ChatLifecycleStatus.Active) dispatch(chat.setChatThreadId(chatThreadId));

  await dispatch(syncTwilioChannel(channelSid ?? started?.sid ?? null));
  await dispatch(getMembersOfTwilioChannel());
  if (!TwilioChatService.isChannelReady()) return;

  dispatch(subscribeFileUploadCompletedEvent());
  dispatch(setNewInitiatedActiveChat(topic, chatThreadId));
  dispatch(chat.setShouldRefeshChatList(true));
  if (continuedId) dispatch(cleanChatInfoWithThreadId(continuedId));
  if (channelSid || wasFound) await dispatch(catchUp()).catch((error) => Logger.warn(error, {}, CHAT_LOGGER_TAG));
};

const connectTogether = shareWork();

const connectVisibly = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(chat.setIsConnecting(true));
  await dispatch(connect).finally(() => dispatch(chat.setIsConnecting(false)));
};

/**
 * Gives the chat on the screen a conversation: a new one, or one that continues its thread. Messages that are
 * written meanwhile wait for the same one. Never throws; says whether there is one to send to.
 */
export const connectForSending = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  await dispatch(connectTogether(TwilioChatService.isChannelReady() ? null : () => dispatch(connectVisibly())));
  return TwilioChatService.isChannelReady();
};
