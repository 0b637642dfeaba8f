import { act, renderHook } from '@testing-library/react-native';
import { useIsShown } from '#/core/navigation/useIsShown';
import { usePollWhileShown } from './usePollWhileShown';

jest.mock('#/core/navigation/useIsShown');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('who has read nothing yet is not kept waiting', async () => {
  const poll = jest.fn();
  jest.mocked(useIsShown).mockReturnValue(true);
  await renderHook(() => usePollWhileShown(poll, 1000, { startsAtOnce: true }));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(poll).toHaveBeenCalledTimes(1);
});

test('polling outlasts a failure, rests behind another screen, and catches up on the return', async () => {
  const poll = jest.fn().mockRejectedValueOnce(new Error('offline'));
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  jest.mocked(useIsShown).mockReturnValue(true);
  const { rerender } = await renderHook(() => usePollWhileShown(poll, 1000));

  async function show(isShown: boolean) {
    jest.mocked(useIsShown).mockReturnValue(isShown);
    await rerender(undefined);
  }

  await pass(2500);
  expect(poll).toHaveBeenCalledTimes(2);

  await show(false);
  await pass(60_000);
  expect(poll).toHaveBeenCalledTimes(2);

  await show(true);
  await pass(0);
  expect(poll).toHaveBeenCalledTimes(3);
});
