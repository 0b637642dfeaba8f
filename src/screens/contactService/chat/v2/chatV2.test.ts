/*
 * Runs the chat actions through a real store against a local practice bank, from the first message
 * to resuming, saving, attachments and logout. The tests bind a customer, steer the bank through
 * the practice client, which adds faults and plays the desk, and then check the chat state and, in
 * places, what the desk received. The helpers share the module's store variable, so a test must
 * assign it before it calls send or chat. The bank is reset before each test and the customer
 * logged out after it.
 */
import { waitFor } from '@testing-library/react-native';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import type { AppStore } from '#/core/state/types';
import { files } from '#/platform/files/files';
import { bindAs } from '#testing/bindAs';
import { setConfig, withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import * as fileTransfer from '../files/fileTransfer';
import { getTempFileTransferDirectoryPath } from '../files/tempDirectory';
import { createCustomerMessage, type MessageDraft } from '../service/chatMessages';
import { TwilioChatService } from '../service/TwilioChatService';
import { ChatErrorCodes } from '../state/ChatErrorCodes';
import { MediaType } from '../state/ChatMessage';
import { initialChatState } from '../state/ChatState';
import { getConversationChatListFromGql } from '../state/chatApi';
import { clearStateExitChatV2Screen } from './actions/ending';
import { loadMorePreviousMessages } from './actions/history';
import { openChatV2Screen } from './actions/opening';
import { checkAndResumeInactiveChat, resumeChatAfterLogin } from './actions/resume';
import { fileUploadCompletedEventHandler } from './actions/sending';
import { sendNewMessage } from './useSendMessages';

// The file module is replaced by its web implementation, so that files can be written and looked
// up here without a device.
jest.mock('#/platform/files/files', () => jest.requireActual('#/platform/files/files.web'));

const bank = withLocalBank();
const practice = () => createPracticeClient(bank.url);
/**
 * Events from the bank arrive in their own time, so the check is repeated until it passes or 15
 * seconds are over.
 */
const eventually = (check: () => void) => waitFor(check, { timeout: 15_000 });
const deskChat = async () => (await practice().chatDesk.read()).chats[0];

let store: AppStore;
const chat = () => store.getState().chat;

beforeEach(() => practice().reset());
afterEach(async () => {
  // The spies go first, so that the logout runs on the real methods of the chat service.
  jest.restoreAllMocks();
  await store.dispatch(logoutCustomer());
});

/**
 * Returns a function rather than the message, because the message's status changes after the send:
 * each call looks it up afresh by its id. Both lists are searched, since the messages of an ended
 * chat are kept in the inactive one.
 */
async function send(draft: MessageDraft) {
  const message = createCustomerMessage(store.getState().auth.customerId ?? '', draft);
  await store.dispatch(sendNewMessage(message));
  return () => [...chat().messages, ...chat().inactiveMessages].find(({ _id }) => _id === message._id);
}

async function endedChats() {
  const { conversations } = await getConversationChatListFromGql(10);
  // openChatV2Screen decides by status, while these entries carry chatLifeCycleStatus, so the
  // value is copied over.
  const all = conversations.map((entry) => ({ ...entry, status: entry.chatLifeCycleStatus }));
  return all.filter(({ status }) => status === ChatLifecycleStatus.Dead);
}

test('a first message is delivered once, though the answers to the start and to the send are lost', async () => {
  store = await bindAs(bank, 'carmen');
  // The topic depends on this flag: opened as reportLoss, the chat is expected at the desk as
  // kivPlusReportLoss. It must therefore be set before the chat is opened.
  await eventually(() => expect(store.getState().kivPlus.hasKivPlus).toBe(true));
  await store.dispatch(openChatV2Screen({ topic: { key: 'reportLoss', infoText: '' } }));
  // With a lost answer the operation has still taken effect. Simply repeating it would show at the
  // desk as a second chat or a second "Lost it".
  await practice().addFault({ kind: 'lost', operation: 'StartChatConversation' });
  await practice().addFault({ kind: 'lost', operation: '/chat/service/send' });
  // The two are sent together, so the second is written while the first is still connecting. Both
  // have to end up in one conversation, in this order.
  const [first] = await Promise.all([send({ text: 'Lost it' }), send({ text: 'On a tram' })]);

  await eventually(() => expect(first()).toMatchObject({ pending: false, sent: true }));
  const atDesk = await deskChat();
  expect(atDesk).toMatchObject({ id: chat().chatThreadId, topic: 'kivPlusReportLoss' });
  expect(atDesk?.messages.filter(({ isCustomer }) => isCustomer).map(({ text }) => text)).toEqual([
    'Lost it',
    'On a tram',
  ]);
});

test('a message without a connection fails visibly, and a logout leaves nothing', async () => {
  store = await bindAs(bank, 'ben');
  await store.dispatch(openChatV2Screen());
  // Three drops are enough to make the first message fail. By the next one the faults are used up,
  // so the same chat can connect without being opened again.
  await practice().addFault({ kind: 'drop', operation: '/chat/service/connect', times: 3 });
  expect((await send({ text: 'Hello?' }))()).toMatchObject({ pending: false, sent: false });
  expect(chat().errorCode).toBe(ChatErrorCodes.unableToConnectClient);

  expect((await send({ text: 'Hello!' }))()).toMatchObject({ sent: true });
  // A file in the temporary directory is one of the traces the logout has to remove, along with
  // the client and the chat state.
  const attachment = `${getTempFileTransferDirectoryPath()}/identity-card.pdf`;
  await files.write(attachment, new Uint8Array([1]), 'application/pdf');
  await store.dispatch(logoutCustomer());
  expect(await files.exists(attachment)).toBe(false);
  expect(TwilioChatService.isClientReady()).toBe(false);
  expect(chat()).toEqual(initialChatState);
});

test('a reply written before the app could connect shows under the messages that are not delivered', async () => {
  store = await bindAs(bank, 'ben');
  await store.dispatch(openChatV2Screen());
  // This time the failure comes after the conversation has been started, so the thread id is
  // already in the state and the desk can write to it.
  await practice().addFault({ kind: 'drop', operation: '/chat/service/open', times: 3 });
  await send({ text: 'Hello?' });
  await practice().chatDesk.write(chat().chatThreadId ?? '', { text: 'Mandy here' });

  // This send takes up the conversation that already exists, and its connect ends with catchUp,
  // which fetches the desk's line.
  await send({ text: 'Hello!' });
  // Newest first: the undelivered "Hello?" stands above the reply although it was written earlier.
  expect(chat().messages.slice(0, 3)).toMatchObject([
    { text: 'Hello!', sent: true },
    { text: 'Hello?', sent: false },
    { text: 'Mandy here' },
  ]);
});

test('an open chat runs on behind an ended one, which cannot be resumed meanwhile', async () => {
  await practice().scenario('ada', 'long-chat');
  store = await bindAs(bank, 'ada');
  // This connects the open conversation behind the minimised bar, which sets up the background
  // chat for the rest of the test.
  await store.dispatch(resumeChatAfterLogin());
  const id = chat().chatThreadId ?? '';

  // Showing an ended chat does not shut the client down, so the open conversation goes on
  // receiving.
  await store.dispatch(openChatV2Screen({ chat: (await endedChats())[0] }));
  await store.dispatch(checkAndResumeInactiveChat());
  expect(chat()).toMatchObject({ errorCode: ChatErrorCodes.hasOnGoingChat, isResumeChat: false });
  await practice().chatDesk.write(id, { text: 'Still there?' });
  // The desk wrote to the open conversation while the ended one was on the screen; the count shows
  // that the message came through.
  await eventually(() => expect(chat().unreadChatCount).toBe(3));

  store.dispatch(clearStateExitChatV2Screen());
  await store.dispatch(openChatV2Screen());
  // Opening the chat has loaded one page, and this adds the next older one.
  await store.dispatch(loadMorePreviousMessages());
  const texts = chat().messages.map(({ text }) => text);
  // The reply comes first, then messages 1000 down to 962: 40 entries, with no gap or repeat where
  // the two pages meet.
  expect(texts).toEqual(['Still there?', ...Array.from({ length: 39 }, (_, index) => `Message ${1000 - index}`)]);
});

test('a chat that starts behind an older one keeps its topic and thread, and its attachment arrives', async () => {
  // The upload succeeds at once without sending anything, and the test itself later reports the
  // file as ready.
  jest.spyOn(fileTransfer, 'uploadFileTransfer').mockResolvedValue();
  const sendMedia = jest.spyOn(TwilioChatService, 'sendMediaMessageToChannel').mockResolvedValue();
  store = await bindAs(bank, 'ada');
  const [older] = await endedChats();
  await store.dispatch(openChatV2Screen({ topic: { key: 'reportLoss', infoText: '' } }));

  // Not awaited on purpose: the older chat is opened while this one is still starting, so the
  // state's topic and thread change under the running connect.
  const sending = send({ media: { mediaType: MediaType.PDF, fileName: 'bill.pdf', fileType: 'application/pdf' } });
  await store.dispatch(openChatV2Screen({ chat: older }));
  const message = await sending;
  const atDesk = await deskChat();
  expect(atDesk).toMatchObject({ topic: 'reportLoss' });
  expect(atDesk?.id).not.toBe(older?.chatThreadId);
  // The screen keeps the older thread while currentActiveChat holds the new one. Attachments go by
  // the second.
  expect(chat()).toMatchObject({
    chatThreadId: older?.chatThreadId,
    currentActiveChat: { topic: 'reportLoss', chatThreadId: atDesk?.id },
  });

  // The event names the thread of the new conversation, not the one on the screen, and has to be
  // accepted all the same.
  const chatDetails = {
    chatMessageId: message()?._id,
    chatChannelId: chat().channelSid ?? '',
    chatThreadId: atDesk?.id,
  };
  const payload = { conversationType: 'CHAT', uploadStatus: 'FILE_READY', uploadId: 'file', chatDetails } as const;
  await store.dispatch(fileUploadCompletedEventHandler({ payloadType: 'FileUploadCompletedEvent', payload }));
  expect(sendMedia).toHaveBeenCalledTimes(1);
});

test('the newest ended chats are saved, without the opening of a resume that was left unwritten', async () => {
  // Three chats with room for two force the oldest copy out once.
  setConfig({ maxSavedConversations: 2 });
  store = await bindAs(bank, 'ada');
  const entries = (await endedChats()).slice(0, 3);
  for (const entry of entries) {
    await store.dispatch(openChatV2Screen({ chat: entry }));
    // Remembered before the resume adds its opening, to compare with what is saved.
    const history = chat().inactiveMessages;
    await store.dispatch(checkAndResumeInactiveChat());
    // The two extra messages are the opening, the same number that savedChats cuts off as
    // OPENING_LENGTH.
    expect(chat().inactiveMessages).toHaveLength(history.length + 2);
    store.dispatch(clearStateExitChatV2Screen());
    expect(chat().chatInfo[entry.chatThreadId]?.messages).toEqual(history);
  }
  // Saving the third chat has removed the first, so the second and third remain, in the order they
  // were saved.
  expect(Object.keys(chat().chatInfo)).toEqual(entries.slice(1).map(({ chatThreadId }) => chatThreadId));
});

test('an attachment fails when its check is late, is sent once when the check comes, and fails at the end', async () => {
  jest.spyOn(fileTransfer, 'uploadFileTransfer').mockResolvedValue();
  const sendMedia = jest.spyOn(TwilioChatService, 'sendMediaMessageToChannel').mockResolvedValue();
  const media = { mediaType: MediaType.PDF, fileName: 'bill.pdf', fileType: 'application/pdf' };
  // After 10 milliseconds the wait runs out before any event has been reported, so the message
  // fails first.
  setConfig({ conversationUploadFileWaitingTime: 10 });
  store = await bindAs(bank, 'ben');
  await store.dispatch(openChatV2Screen());
  const late = await send({ media });
  await eventually(() => expect(late()).toMatchObject({ pending: false, sent: false }));

  const chatThreadId = chat().chatThreadId ?? '';
  // Three events for one message: the first names another channel and is refused, the second is
  // sent, and the third is turned away because the file has already gone out.
  for (const chatChannelId of ['another', chat().channelSid ?? '', chat().channelSid ?? '']) {
    const chatDetails = { chatMessageId: late()?._id, chatChannelId, chatThreadId };
    const payload = {
      conversationType: 'CHAT',
      uploadStatus: 'FILE_READY',
      uploadId: chatChannelId,
      chatDetails,
    } as const;
    await store.dispatch(fileUploadCompletedEventHandler({ payloadType: 'FileUploadCompletedEvent', payload }));
  }
  // The single call carries the channel's sid as its uploadId, which shows that the event for the
  // other channel was not the one sent.
  expect(sendMedia.mock.calls).toEqual([[late()?._id, { ...media, uploadId: chat().channelSid }]]);
  expect(late()?.sent).toBe(true);

  // A wait of a minute does not run out during the test, so the failure checked below has to come
  // from the end of the chat.
  setConfig({ conversationUploadFileWaitingTime: 60_000 });
  const waiting = await send({ media });
  // The request to leave fails, and the client must be shut down in spite of it.
  await practice().addFault({ kind: 'drop', operation: '/chat/service/leave' });
  await practice().chatDesk.end(chatThreadId);
  // The shutdown is the last step of handleChannelInactive, so by then the status and the timers
  // have been dealt with.
  await eventually(() => expect(TwilioChatService.isClientReady()).toBe(false));
  expect(waiting()).toMatchObject({ pending: false, sent: false });
  expect(chat().chatFileUploadTimeouts).toEqual({});
});
