/*
 * Pins the clock to 17:00 UTC on 29 February 2024, which is already 01:00 on 1 March in Hong Kong,
 * so a mix-up of the two calendars would show.
 */
import { getDateStrings } from './getDateStrings';

test('the texts about a month name its last day, and yesterday by the calendar of Hong Kong', () => {
  jest.useFakeTimers({ now: new Date('2024-02-29T17:00:00Z') });
  expect(getDateStrings(2, 2024)).toMatchObject({
    isCurrentMonthYear: 'false',
    monthNum: '2',
    endOfMonthDateNum: '29',
    nowDateNum: '1',
    yesterdayDateNum: '29',
  });
  expect(getDateStrings(3, 2024).isCurrentMonthYear).toBe('true');
  jest.useRealTimers();
});
