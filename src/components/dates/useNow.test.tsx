import { act, renderHook } from '@testing-library/react-native';
import { useNow } from './useNow';

afterEach(() => jest.useRealTimers());

test('on a screen that stays open, the next deadline passes, then midnight in Hong Kong, then a later deadline', async () => {
  const deadlines = ['2026-12-27T09:00:00+08:00', undefined, '2026-12-26T23:30:00+08:00'];
  jest.useFakeTimers({ now: Date.parse('2026-12-26T23:00:00+08:00') });
  const { result, unmount } = await renderHook(() => useNow(...deadlines));

  for (const moment of ['2026-12-26T23:30:00+08:00', '2026-12-27T00:00:00+08:00', '2026-12-27T09:00:00+08:00']) {
    const before = result.current;
    await act(() => jest.advanceTimersByTime(Date.parse(moment) - 1 - Date.now()));
    expect(result.current).toBe(before);
    await act(() => jest.advanceTimersByTime(2));
    expect(result.current).toBeGreaterThanOrEqual(Date.parse(moment));
  }
  await unmount();
});
