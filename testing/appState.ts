/*
 * Lets a test send the app to the background and back by calling the listeners given to a mocked
 * `addEventListener`.
 */
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

const setAppState = (state: 'background' | 'active') =>
  act(() => {
    // Set before the listeners run, so that one that reads it sees the new state.
    AppState.currentState = state;
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
  });

export const goToBackground = () => setAppState('background');
export const comeToFront = () => setAppState('active');
