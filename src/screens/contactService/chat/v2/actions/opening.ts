/*
 * Decides what the chat screen shows and connects it: an ended chat with its history, an open
 * conversation, or the opening of a new topic. openChatV2Screen makes the choice and hands over to
 * one of the connecting flows, which hold the loading flag up through whileLoading. A new topic
 * gets no more than a token here, because its conversation starts with the first message.
 */
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteParams, Routes } from '#/core/navigation/routes';
import { hasCustomerSessionSelector } from '#/core/state/authSelectors';
import type { AppThunk } from '#/core/state/types';
import * as survey from '../../../survey/conversationSurveySlice';
import { createOpening, translationOf } from '../../service/chatMessages';
import { refreshContactCentre } from '../../service/contactCentreActions';
import { TwilioChatService } from '../../service/TwilioChatService';
import { ChatErrorCodes } from '../../state/ChatErrorCodes';
import type { ChatListEntry } from '../../state/ChatListEntry';
import { ChatScreenState, VisibilityStatus } from '../../state/chatConstants';
import * as chat from '../../state/chatSlice';
import { DEFAULT_TOPIC } from '../../state/topics';
import { chatError } from './chatError';
import {
  checkAndShutdownTwilioInstance,
  connectPreviousTwilioChannel,
  getChatToken,
  getMembersOfTwilioChannel,
} from './connectionSteps';
import { retrievePreviousMessages } from './history';
import { subscribeFileUploadCompletedEvent } from './sending';

type Flow = AppThunk<Promise<void>>;

/**
 * Lowers the flag on success and failure alike and passes the result or the error on. The flag is
 * a plain boolean, so of two overlapping calls the first to finish clears it; run them one after
 * another.
 */
export const whileLoading =
  <Result>(work: () => Promise<Result>): AppThunk<Promise<Result>> =>
  (dispatch) => {
    dispatch(chat.setIsChatLoading(true));
    return work().finally(() => dispatch(chat.setIsChatLoading(false)));
  };

/**
 * Builds a rejection handler. It goes back only while the chat is still the current route, so a
 * customer who has moved on is not pulled off another screen, and it rethrows the cause under the
 * given code.
 */
const leaveWith = (code: ChatErrorCodes) => (cause: unknown) => {
  if (NavigationService.getCurrentRouteName() === Routes.ChatV2) NavigationService.goBack();
  throw chatError(code, cause);
};

export const connectForChatInit = (): Flow => (dispatch, getState) =>
  dispatch(
    whileLoading(async () => {
      checkAndShutdownTwilioInstance();
      // A token that is already in the state is used again, whereas connectPreviousActiveChat
      // fetches one each time.
      if (!getState().chat.chatToken) await dispatch(getChatToken());
    }),
  );

export const connectPreviousActiveChat = (): Flow => (dispatch) =>
  dispatch(
    whileLoading(async () => {
      await dispatch(getChatToken());
      await dispatch(connectPreviousTwilioChannel());
      await dispatch(getMembersOfTwilioChannel());
      // The step that gave up has told the customer.
      if (!TwilioChatService.isChannelReady()) return;
      await dispatch(retrievePreviousMessages());
      dispatch(subscribeFileUploadCompletedEvent());
      // Set last, because openChatV2Screen returns early on this state. An attempt that gave up
      // before this point can therefore be made again at the next opening.
      dispatch(chat.setChatScreenState(ChatScreenState.Initialized));
    }),
  ).catch(leaveWith(ChatErrorCodes.unableToConnectChannel));

export const connectPreviousNonActiveChat = (): Flow => async (dispatch, getState) => {
  // A list that already holds messages is shown as it is; older pages come through
  // loadMorePreviousMessages.
  if (getState().chat.inactiveMessages.length > 0) return;
  await dispatch(whileLoading(() => dispatch(retrievePreviousMessages()))).catch(
    leaveWith(ChatErrorCodes.unableToRetrieveMessages),
  );
};

const bringToFront = (): AppThunk => (dispatch) => {
  dispatch(chat.setVisibilityStatus(VisibilityStatus.FOREGROUND));
  dispatch(chat.setShouldShowMinimisedBar(false));
};

const openEndedChat =
  (entry: ChatListEntry): Flow =>
  (dispatch, getState) => {
    dispatch(chat.showChat(entry));
    // Opening the same ended chat again leaves the survey state alone, so the entry is not
    // switched back on each time.
    if (getState().conversationSurvey.latestChatInactiveChannelSid !== entry.channelSid) {
      dispatch(survey.setLatestChatInactiveChannelSid(entry.channelSid));
      dispatch(survey.setEnableChatSurveyEntry(true));
      dispatch(survey.setShowChatSurveyTooltip(false));
    }
    return dispatch(connectPreviousNonActiveChat());
  };

/** A customer has one open conversation at most, so that one comes before a new topic. */
export const openChatV2Screen =
  ({ chat: wanted, topic = { key: DEFAULT_TOPIC, infoText: '' } }: RouteParams['ChatV2'] = {}): Flow =>
  async (dispatch, getState) => {
    // This exit comes before bringToFront and before any shutdown: an open conversation may stay
    // connected behind the ended chat.
    if (wanted?.status === ChatLifecycleStatus.Dead) return dispatch(openEndedChat(wanted));

    // A different open conversation needs a connection and state of its own. With the same
    // channelSid both are kept, and the check for Initialized below may end the call.
    if (wanted && wanted.channelSid !== getState().chat.channelSid) {
      checkAndShutdownTwilioInstance();
      dispatch(chat.resetChatStateWithoutChatInfo());
    }
    dispatch(bringToFront());
    const { chatScreenState, currentActiveChat } = getState().chat;
    if (chatScreenState === ChatScreenState.Initialized) return;

    // If the list cannot be read, the first message still finds an open conversation.
    const findOpenOne = () => dispatch(refreshContactCentre()).catch(() => undefined);
    // The order matters: the caller's entry wins, then the conversation known to the state, and
    // the list is requested only when both are missing.
    const open = wanted ?? currentActiveChat ?? (await dispatch(whileLoading(findOpenOne)));
    // The customer may have logged out during the request; nothing more is written to the state
    // then.
    if (!hasCustomerSessionSelector(getState())) return;
    if (open) {
      dispatch(chat.showChat(open));
      return dispatch(connectPreviousActiveChat());
    }
    dispatch(chat.setTopic(topic));
    dispatch(chat.addOldMessages(createOpening(translationOf(getState()), topic.key)));
    await dispatch(connectForChatInit());
  };
