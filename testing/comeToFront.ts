import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

/** Brings the app back from the background, in which a test has put it by `AppState.currentState`. */
export const comeToFront = () =>
  act(() => {
    AppState.currentState = 'active';
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  });
