/*
 * Follows an ended chat from the list against a local bank. It must show its own messages, refuse
 * to go on while another chat with messages is open, and go on once that one has ended. The other
 * chat is started and answered outside the app's store, so the app learns of it by asking the
 * bank.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { loadFeatureErrors } from '#/core/errors/errorsMap';
import { SwitchRoutes } from '#/core/navigation/routes';
import { setAppLocale, setCurrentSwitchRoute, setCustomerFeatureFlags } from '#/core/state/appSlice';
import { SupportedLanguages } from '#/core/texts/languages';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { chatFeature } from '../feature';
import { getConversationChatListFromGql, startChatConversationFromGql } from '../state/chatApi';
import { ChatV2Screen } from '../v2/ChatV2Screen';

jest.mock('#/core/navigation/useIsShown');

const bank = withLocalBank();

test('an ended chat of the list shows itself, and goes on as itself once no other is open', async () => {
  await loadFeatureErrors([chatFeature]);
  const store = await bindAs(bank, 'ada');
  store.dispatch(setCurrentSwitchRoute(SwitchRoutes.LoggedInStack));
  store.dispatch(setCustomerFeatureFlags({ chat_v3: { enabled: true } }));
  const { conversations } = await getConversationChatListFromGql(10);
  // The two ends of the ten that were asked for. The oldest is the one shown, which tells it apart
  // from a screen that falls back to the latest chat.
  const [newest, oldest] = [conversations[0], conversations.at(-1)];
  // The screen expects the state of the chat under `status`, while the list names it
  // chatLifeCycleStatus.
  const chat = Object.assign({}, oldest, { status: oldest?.chatLifeCycleStatus });
  const { unmount } = await renderWithApp(<ChatV2Screen route={{ params: { chat } } as never} />, { store });
  await waitFor(() => screen.getByText(oldest?.message ?? ''), { timeout: 15_000 });
  expect(screen.queryByText(newest?.message ?? '')).toBeNull();
  // Changes the language with the screen open, to see that the notice of the end is translated
  // anew. The later steps look for English labels, so it is changed back.
  await act(() => store.dispatch(setAppLocale(SupportedLanguages.ZhHant)));
  screen.getByText('對話已結束');
  await act(() => store.dispatch(setAppLocale(SupportedLanguages.En)));

  const other = await startChatConversationFromGql('cards');
  const { chatDesk } = createPracticeClient(bank.url);
  // The reply matters: an open chat in which nobody has written would not hold the customer back.
  await chatDesk.write(other?.chatThreadId ?? '', { text: 'How can I help?' });
  await fireEvent.press(screen.getByText('Continue chat'));
  await waitFor(() => screen.getByText('You have another chat open'), { timeout: 15_000 });
  await fireEvent.press(screen.getByText('OK'));
  // Once the alert is closed the ended chat must still be there, so this looks at once and doesn't
  // wait.
  screen.getByText(oldest?.message ?? '');

  await chatDesk.end(other?.chatThreadId ?? '');
  // An earlier one that was taken up again, and in which nobody has written since, stands in no way.
  await startChatConversationFromGql(newest?.topic ?? '', newest?.chatThreadId);
  await fireEvent.press(screen.getByText('Continue chat'));
  // startConversation stores this id as its last step, after connecting, so the wait covers the
  // whole way.
  await waitFor(() => expect(store.getState().chatV3.chatThreadId).toBe(oldest?.chatThreadId), { timeout: 15_000 });
  await unmount();
  await act(() => store.dispatch(logoutCustomer()));
});
