/*
 * Runs the snackbar inside the whole app on fake timers and follows its state in the store from
 * one message to the next.
 */
import { act } from '@testing-library/react-native';
import { AppState, View } from 'react-native';
import { showSnackbar } from '#/core/state/appActions';
import { comeToFront } from '#testing/appState';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The ten seconds in the background count for nothing, so two seconds after the return "first"
// still stands.
test('each message stands for three seconds, which begin when the customer is back', async () => {
  AppState.currentState = 'background';
  const { store } = await renderWithApp(<View />);
  const show = (message: string) => act(() => store.dispatch(showSnackbar({ message })));
  const seen = () => store.getState().app.snackbarProps;

  await show('first');
  await passTime(10_000);
  await comeToFront();
  await passTime(2000);
  expect(seen()).toMatchObject({ isVisible: true, message: 'first' });

  // "second" arrives with one second of the first left and gets a full three of its own: visible
  // after 2000 ms, gone after 3000.
  await show('second');
  await passTime(2000);
  expect(seen()).toMatchObject({ isVisible: true, message: 'second' });
  await passTime(1000);
  expect(seen().isVisible).toBe(false);
});
