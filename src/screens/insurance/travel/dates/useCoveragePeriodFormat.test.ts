import { renderHookWithApp } from '#testing/renderWithApp';
import { useCoveragePeriodFormat } from './useCoveragePeriodFormat';

test.each([
  ['2027-03-05', '1-day trip'],
  // New York's clocks change in between.
  ['2027-03-20', '16-day trip'],
  ['2028-03-02', '364-day trip'],
  ['2028-03-03', '1 year'],
  ['2028-03-04', '1 year'],
])('from 5 March 2027 to %s reads "%s"', async (lastDay, text) => {
  const { result } = await renderHookWithApp(() => useCoveragePeriodFormat('2027-03-05', lastDay));
  expect(result.current).toMatchObject({
    durationText: text,
    formattedDates: { startDate: 'Mar 5', startYear: '2027' },
  });
});
