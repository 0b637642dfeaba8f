/*
 * Checks the day counts against fixed dates in the real holiday table, and the table itself
 * against today's date, so the last test can begin to fail without a change to the code.
 */
import { getHKTNow } from '#/components/dates/hongKongTime';
import { Logger } from '#/core/log/Logger';
import { addHongKongBusinessDays, addHongKongWorkDays, isHongKongHoliday } from './businessDays';
import { getYearRange } from './getYearRange';
import { lastGazettedYear } from './Holidays';

/**
 * Keeps the warnings for calculated years out of the output and counts them.
 */
const warn = jest.spyOn(Logger, 'warn').mockImplementation(() => {});

// The results differ where a Saturday is in the way: one day from Friday 6 November 2026 is
// Saturday the 7th or Monday the 9th. The time of day is kept, and a start in UTC first moves to
// Hong Kong: 17:00 on Sunday becomes 01:00 on Monday.
test.each([
  ['a Friday', '2026-11-06T15:30', 1, '2026-11-07T15:30', '2026-11-09T15:30'],
  ['a Monday that is still Sunday in New York', '2026-11-01T17:00:00Z', 5, '2026-11-07T01:00', '2026-11-09T01:00'],
  ['the eve of Lunar New Year', '2027-02-05', 1, '2027-02-10T00:00', '2027-02-10T00:00'],
  ['a holiday, by no days', '2026-12-25', 0, '2026-12-25T00:00', '2026-12-25T00:00'],
  ['a year before the table', '2018-12-24', 1, '2018-12-25T00:00', '2018-12-25T00:00'],
])('counting from %s', (_, start, count, businessDay, workDay) => {
  expect(addHongKongBusinessDays(start, count).format()).toBe(`${businessDay}:00+08:00`);
  expect(addHongKongWorkDays(start, count).format()).toBe(`${workDay}:00+08:00`);
});

test('counting beyond the table fails', () => {
  const { endYear } = getYearRange();
  // The start is the last day of the table's last year, so the first step already leaves it.
  expect(() => addHongKongWorkDays(`${endYear}-12-31`, 1)).toThrow(
    `Years > ${endYear} and are not supported at the moment!`,
  );
});

test('a calculated year is marked and reported once', () => {
  // Reported years are remembered from test to test, so no test above may ask about this one.
  const year = lastGazettedYear + 1;
  warn.mockClear();
  expect([`${year - 1}-12-25`, `${year}-12-25`, `${year}-12-30`].map(isHongKongHoliday)).toEqual([
    'gazetted',
    'calculated',
    undefined,
  ]);
  expect(warn).toHaveBeenCalledTimes(1);
});

test('the table reaches at least twelve months ahead', () => {
  // A year's list is out by the June before it.
  const dueYear = getHKTNow().add(6, 'month').year();
  // A list that is due only prints a reminder; the test fails just when the table lacks the year
  // twelve months ahead.
  if (dueYear > lastGazettedYear) {
    process.stderr.write(
      `\nWARNING: add the government's list of general holidays for ${dueYear} to holidays.json\n\n`,
    );
  }
  expect(getYearRange().endYear).toBeGreaterThanOrEqual(getHKTNow().add(12, 'month').year());
});
