/*
 * Checks when useContact reports the chat as available, by putting the channel setting and one
 * conversation into the store.
 */
import { act } from '@testing-library/react-native';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { renderHookWithApp } from '#testing/renderWithApp';
import { setConversations } from '../../chat/state/chatSlice';
import { setContactCentreConfig } from '../../chat/state/contactCentreConfigSlice';
import { useContact } from './useContact';

// The third row is the special case: chat is closed to new enquiries, but an active conversation
// keeps it available.
test.each([
  [true, ChatLifecycleStatus.Dead, true],
  [false, ChatLifecycleStatus.Dead, false],
  [false, ChatLifecycleStatus.Active, true],
])(
  'with the chat taking new enquiries: %p, and the latest one %s, it can be opened: %p',
  async (isOpen, status, can) => {
    const { result, store } = await renderHookWithApp(() => useContact());
    const latest = { topic: 'cards', message: '', date: '', chatThreadId: '1', channelSid: '1', unreadCount: 0 };
    // act lets the hook render again with both changes before the result is read.
    await act(async () => {
      store.dispatch(setContactCentreConfig({ isChatAvailable: isOpen }));
      store.dispatch(setConversations([{ ...latest, mediaType: null, status }]));
    });
    expect(result.current.isChatAvailable).toBe(can);
  },
);
