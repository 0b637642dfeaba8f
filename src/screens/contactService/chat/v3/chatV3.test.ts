/*
 * Runs the useChat hook against a local bank and checks what the customer would see. The practice
 * client plays the other side: it sets up chats, writes and ends them at the desk, and makes
 * chosen requests fail. The bank is reset before each test and the customer logged out after it.
 * Most steps reach the app over a connection, so the checks wait until the state fits.
 */
import { act, waitFor } from '@testing-library/react-native';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { markChatRead, refreshContactCentre } from '../service/contactCentreActions';
import { useChat } from './useChat';

jest.mock('#/core/navigation/useIsShown');

const bank = withLocalBank();
/**
 * Made anew on each call, so bank.url is read when a test needs it and not while the module loads.
 */
const practice = () => createPracticeClient(bank.url);
const eventually = (check: () => void) => waitFor(check, { timeout: 15_000 });

/**
 * Shared so that afterEach can log out. A test has to assign it, through openChat or by itself, or
 * the logout would meet the store of the test before.
 */
let store: Awaited<ReturnType<typeof bindAs>>;

beforeEach(() => practice().reset());
afterEach(() => act(() => store.dispatch(logoutCustomer())));

/**
 * Returns the result object and not its current value, since `current` is replaced with each
 * render. It waits for the end of loading, whether or not the connection succeeded.
 */
async function openChat() {
  store = await bindAs(bank, 'ben');
  const { result } = await renderHookWithApp(() => useChat(), { store });
  await eventually(() => expect(result.current.isLoading).toBe(false));
  return result;
}

/**
 * An empty desk gives an empty string. The tests have one chat there when they call this.
 */
const deskChatId = async () => (await practice().chatDesk.read()).chats[0]?.id ?? '';

test('replies written while the connection had failed are there after the retry, and gone after a logout', async () => {
  await practice().scenario('ben', 'long-chat');
  // Set before the chat is opened, so that the fault meets the first attempt to connect.
  await practice().addFault({ kind: 'drop', operation: '/chat/service/connect' });
  const chat = await openChat();
  expect(chat.current.isConnectionFailed).toBe(true);

  const id = await deskChatId();
  const replies = Array.from({ length: 22 }, (_, index) => `Reply ${index}`);
  // Written one after another, because the check below relies on their order.
  for (const text of replies) await practice().chatDesk.write(id, { text });
  await act(() => chat.current.reconnect());
  await eventually(() => expect(chat.current).toMatchObject({ isLoading: false, isInputReady: true }));
  await act(() => chat.current.fetchMoreMessages());

  // The list begins with the newest. 24 entries are the 22 replies, from Reply 21 down to Reply 0,
  // and the two older messages behind them, which shows that nothing is missing or doubled where
  // the pages meet.
  const newest = () => chat.current.messages.slice(0, 24).map(({ text }) => text);
  await eventually(() => expect(newest()).toEqual([...replies].reverse().concat('Message 1000', 'Message 999')));

  await act(() => store.dispatch(logoutCustomer()));
  expect(chat.current).toMatchObject({ messages: [], isInputReady: false });
});

test('a reply that arrives while the logout is still closing the connection is not kept', async () => {
  await practice().scenario('ben', 'long-chat');
  const chat = await openChat();

  // Dispatches the reset of the state by itself, without the rest of the logout, so that the reply
  // can arrive in between.
  await act(() => store.dispatch(resetStateAfterLogout()));
  const id = await deskChatId();
  await practice().chatDesk.write(id, { text: 'For Ben only' });
  await practice().chatDesk.end(id);
  // Something that must not happen can't be waited for, so the reply and the end get a second and
  // a half to arrive.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  expect(chat.current.messages).toEqual([]);
  // handleEnd would have stored an id here, so null shows that the end of the chat was ignored
  // too.
  expect(store.getState().conversationSurvey.latestChatInactiveChannelSid).toBeNull();
});

test('a chat that was answered and ended before the app could connect is shown whole', async () => {
  const chat = await openChat();
  // The request to open fails after the topic is chosen, yet the desk has the chat, as the next
  // steps show by writing in it.
  await practice().addFault({ kind: 'drop', operation: '/chat/service/open' });
  await act(() => chat.current.selectTopic('cards'));
  await eventually(() => expect(chat.current).toMatchObject({ isLoading: false, isConnectionFailed: true }));

  const id = await deskChatId();
  await practice().chatDesk.write(id, { text: 'Anybody there?' });
  await practice().chatDesk.end(id);
  await act(() => chat.current.reconnect());

  const texts = () => chat.current.messages.map(({ text }) => text);
  // Newest first: the end, the reply, and the opening with the topic. The comparison is exact, so
  // an opening that came both from the app and from the bank would fail it.
  await eventually(() => expect(texts()).toEqual(['This chat has ended', 'Anybody there?', 'About: Cards']));
  expect(chat.current).toMatchObject({ isConnectionFailed: false, isInputReady: false });
});

test('a chat in which nobody has written yet turns to the topic that is chosen next, and to none after that', async () => {
  store = await bindAs(bank, 'ben');
  // Mounts the hook anew on the same store, as when the customer leaves the screen and comes back
  // with another topic.
  const open = async (topic: string) => {
    const { result, unmount } = await renderHookWithApp(() => useChat({ topic }), { store });
    await eventually(() => expect(result.current).toMatchObject({ isLoading: false, isInputReady: true }));
    return { chat: result, unmount };
  };
  const topics = async () => (await practice().chatDesk.read()).chats.map(({ topic }) => topic);

  await (await open('accountsAndDeposits')).unmount();
  const { chat, unmount } = await open('reportLoss');
  // One entry, so the second topic has replaced the first in the same chat and has not opened a
  // chat beside it.
  expect(await topics()).toEqual(['reportLoss']);

  await act(() => chat.current.sendMessages([{ text: 'My card is gone' }]));
  // Waits until the message is sent. Before that the bank might still take the chat for one
  // without messages, and the last step would prove nothing.
  await eventually(() => expect(chat.current.messages.find(({ text }) => text === 'My card is gone')?.sent).toBe(true));
  await unmount();
  await (await open('payments')).unmount();
  expect(await topics()).toEqual(['reportLoss']);
});

test('whoever chooses a topic while another phone is in a chat joins that chat', async () => {
  const chat = await openChat();
  // Opened at the bank after the app has loaded, so the app doesn't know of it when the topic is
  // chosen.
  await practice().scenario('ben', 'open-chat');
  await act(() => chat.current.selectTopic('cards'));
  await eventually(() => expect(chat.current).toMatchObject({ isLoading: false, isInputReady: true }));
  expect(chat.current.isConnectionFailed).toBe(false);
  // toMatchObject compares the length of arrays as well: there is one chat, and it keeps its own
  // topic.
  expect((await practice().chatDesk.read()).chats).toMatchObject([{ topic: 'payments' }]);
});

test('the number of unread messages goes once the customer has read them in a chat that has ended', async () => {
  await practice().scenario('ben', 'long-chat');
  const id = await deskChatId();
  await practice().chatDesk.write(id, { text: 'Your card is on its way' });
  await practice().chatDesk.end(id);
  store = await bindAs(bank, 'ben');
  // The count comes from the bank with this refresh. No chat is mounted here that could mark the
  // messages as read.
  await store.dispatch(refreshContactCentre());
  expect(store.getState().chatV3.unreadCount).toBeGreaterThan(0);

  await store.dispatch(markChatRead(id));
  expect(store.getState().chatV3.unreadCount).toBe(0);
});
