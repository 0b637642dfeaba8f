import { act } from '@testing-library/react-native';

/** Moves the fake timers on, and lets React draw what follows. */
export const passTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
