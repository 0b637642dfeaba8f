/*
 * Checks the paging of the conversation list hook against a mocked API holding more chats than
 * three pages can show.
 */
import { act, waitFor } from '@testing-library/react-native';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { renderHookWithApp } from '#testing/renderWithApp';
import { getConversationChatListFromGql } from '../../chat/state/chatApi';
import { useGetConversationChatList } from './useGetConversationChatList';

jest.mock('../../chat/state/chatApi');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Reading happens only on a focused screen, so focus is held at true.
  useIsFocused: () => true,
}));

/**
 * With no unread messages and a status other than Active, each chat lands in endedChat.
 */
const ended = (id: number) => ({
  __typename: 'ChatConversation' as const,
  chatThreadId: String(id),
  channelSid: String(id),
  topic: 'cards',
  message: '',
  mediaType: null,
  date: '2026-01-01T00:00:00Z',
  unreadCount: 0,
  chatLifeCycleStatus: ChatLifecycleStatus.Dead,
});

test('every ended chat can be reached, twenty at a time', async () => {
  const all = Array.from({ length: 65 }, (_, index) => ended(index));
  // Cutting the list to the requested size lets the extra item show: a request for 21 returns 21,
  // so there is more than the 20 shown.
  jest
    .mocked(getConversationChatListFromGql)
    .mockImplementation(async (size) => ({ conversations: all.slice(0, size), configItems: [] }));
  const { result } = await renderHookWithApp(useGetConversationChatList);

  // showMore goes away until the longer list has arrived, so each round waits for it.
  for (const count of [20, 40, 60]) {
    await waitFor(() => expect(result.current.showMore).toBeDefined());
    expect(result.current.endedChat).toHaveLength(count);
    await act(async () => result.current.showMore?.());
  }
  // The last request asks for 81 and gets 65, fewer than the 80 allowed, so showMore ends.
  await waitFor(() => expect(result.current.endedChat).toHaveLength(65));
  expect(result.current.showMore).toBeUndefined();
});
