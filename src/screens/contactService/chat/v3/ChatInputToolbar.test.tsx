/*
 * Renders the toolbar with a hand-made chat and a last topic in the store, then follows both ways
 * on from an ended chat.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { setLastTopic } from '../state/chatV3Slice';
import { ChatInputToolbar } from './ChatInputToolbar';

test('after a chat the customer goes on with it, or asks about something else', async () => {
  const store = createTestStore();
  store.dispatch(setLastTopic('CARD'));
  const [continueLastTopic, selectTopic] = [jest.fn(), jest.fn()];
  const topics = [{ topic: 'LOAN', label: 'Loans' }];
  // Neither failed nor ready, so the notice for a lost connection and the composer are both passed
  // over.
  const chat = { isConnectionFailed: false, isInputReady: false, topics, continueLastTopic, selectTopic };
  await renderWithApp(<ChatInputToolbar chat={chat as never} />, { store });

  await fireEvent.press(screen.getByText('Continue chat'));
  expect(continueLastTopic).toHaveBeenCalledTimes(1);
  // This press calls nothing on the chat. It swaps the two buttons for the topics, and without it
  // 'Loans' would not be found.
  await fireEvent.press(screen.getByText('New enquiry'));
  await fireEvent.press(screen.getByText('Loans'));
  expect(selectTopic).toHaveBeenCalledWith('LOAN');
});
