/*
 * Counts the calls of `refetch` while a faked clock crosses two midnights in Hong Kong with the
 * page open.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useRefetchAtMidnight } from './useRefetchAtMidnight';

test('an open page asks again once a day has ended in Hong Kong', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-12-26T23:59:00+08:00') });
  const refetch = jest.fn();
  const { unmount } = await renderHook(() => useRefetchAtMidnight(refetch));

  // The minutes add up from 23:59 and the counts are totals: 23:59:30, 00:00:30, 01:00:30, then
  // 01:00:30 a day later.
  for (const [minutes, times] of [
    [0.5, 0],
    [1, 1],
    [60, 1],
    [24 * 60, 2],
  ] as const) {
    await act(() => jest.advanceTimersByTime(minutes * 60_000));
    expect(refetch).toHaveBeenCalledTimes(times);
  }
  await unmount();
  jest.useRealTimers();
});
