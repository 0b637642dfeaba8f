import { act } from '@testing-library/react-native';
import { setAppLocale } from '#/core/state/appSlice';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useYearMonthOptions } from './useYearMonthOptions';

afterEach(() => jest.useRealTimers());

test('no future month is offered, by the Hong Kong clock as it is now', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-12-31T23:59:00+08:00') });
  const { result, rerender, store } = await renderHookWithApp(useYearMonthOptions, {
    initialProps: { year: 2026, month: 0 },
  });
  expect([result.current.yearOptions[0]?.key, result.current.monthOptions.length]).toEqual(['2026', 12]);

  jest.setSystemTime(Date.parse('2027-01-01T00:01:00+08:00'));
  await rerender({ year: 2027, month: 0 });
  expect(result.current).toMatchObject({
    selectedYearOption: { key: '2027' },
    monthOptions: [{ key: '0', title: 'January' }],
  });

  await rerender({ year: 2026, month: 7 });
  await act(async () => store.dispatch(setAppLocale('zh-Hant')));
  expect([result.current.yearOptions[0]?.title, result.current.selectedMonthOption]).toEqual([
    '2026年',
    { key: '7', title: '8月' },
  ]);
});
