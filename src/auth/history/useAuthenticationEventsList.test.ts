/*
 * Checks how the hook cuts a list of events into day sections, by the size of each section.
 */
import { renderHookWithApp } from '#testing/renderWithApp';
import { useAuthenticationEventsList } from './useAuthenticationEventsList';

// Hong Kong is eight hours ahead of UTC: 16:00Z on 5 March is already midnight of the 6th, 15:59Z
// still 23:59 on the 5th.
test.each([
  ['midnight in Hong Kong parts two events', ['2024-03-05T16:00:00Z', '2024-03-05T15:59:00Z'], [1, 1]],
  ['midnight on the phone does not', ['2024-03-05T05:30:00Z', '2024-03-05T04:30:00Z'], [2]],
  ['the same date a year apart is two days', ['2024-03-05T04:00:00Z', '2023-03-05T04:00:00Z'], [1, 1]],
  [
    'a day that comes back starts anew',
    ['2024-03-05T04:00:00Z', '2024-03-04T04:00:00Z', '2024-03-05T03:00:00Z'],
    [1, 1, 1],
  ],
])('%s', async (_, timestamps, sizes) => {
  const events = timestamps.map((eventTimestamp) => ({ eventTimestamp }));
  const { result } = await renderHookWithApp(() => useAuthenticationEventsList(events));
  expect(result.current.sections.map(({ data }) => data.length)).toEqual(sizes);
});
