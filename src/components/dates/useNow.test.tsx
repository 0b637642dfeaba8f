/*
 * Drives `useNow` with a faked clock to show when its value moves on. The first test lets timers
 * run through two deadlines and a midnight; the second moves the clock without the timers, as a
 * sleeping phone does, and then reports a return to the app.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useNow } from './useNow';

afterEach(() => jest.useRealTimers());

test('on a screen that stays open, the next deadline passes, then midnight in Hong Kong, then a later deadline', async () => {
  // Out of order and with a gap on purpose: the hook has to find the nearest instant itself and
  // pass over a missing one.
  const deadlines = ['2026-12-27T09:00:00+08:00', undefined, '2026-12-26T23:30:00+08:00'];
  jest.useFakeTimers({ now: Date.parse('2026-12-26T23:00:00+08:00') });
  const { result, unmount } = await renderHook(() => useNow(...deadlines));

  for (const moment of ['2026-12-26T23:30:00+08:00', '2026-12-27T00:00:00+08:00', '2026-12-27T09:00:00+08:00']) {
    const before = result.current;
    // Stops one millisecond short of the moment, where the value must not have changed; the two
    // milliseconds after that carry the clock just past it.
    await act(() => jest.advanceTimersByTime(Date.parse(moment) - 1 - Date.now()));
    expect(result.current).toBe(before);
    await act(() => jest.advanceTimersByTime(2));
    expect(result.current).toBeGreaterThanOrEqual(Date.parse(moment));
  }
  await unmount();
});

test('a deadline passes in time for a customer whose phone has slept meanwhile', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-12-26T16:00:00+08:00') });
  // Replaces the subscription so that the test can call the hook's own listener.
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const deadline = Date.parse('2026-12-26T17:00:00+08:00');
  const { result, unmount } = await renderHook(() => useNow(deadline));

  // The clock goes on, and the timers don't.
  jest.setSystemTime(Date.parse('2026-12-26T16:50:00+08:00'));
  // The first timer was set for a full hour, of which none has run. The return at 16:50 must
  // replace it with one of ten minutes, or the deadline would pass unnoticed below.
  await act(() => listen.mock.lastCall?.[1]('active'));
  expect(result.current).toBeLessThan(deadline);
  await act(() => jest.advanceTimersByTime(10 * 60_000 + 1));
  expect(result.current).toBeGreaterThanOrEqual(deadline);
  await unmount();
});
