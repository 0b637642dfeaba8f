/*
 * Checks the date helpers of this folder against instants written with an explicit offset, so the
 * expected results do not lean on the zone of the machine. The first group covers Hong Kong
 * values: their wall clock, arithmetic, comparisons and the way back to UTC. The tables after it
 * feed count-downs and chart timestamps through their formatters, odd and unreadable input
 * included.
 */
import dayjs from 'dayjs';
import { formatAsDayMonthYear, formatAsFullDateTime, getFullDateHKT } from './chartTime';
import { getDateDiff, isFuture, isSameYear, isToday, isValidDate, isWeekend } from './comparisons';
import { formatSeconds } from './formatSeconds';
import { fromHongKongDay, toHongKongDay, toHongKongTime } from './hongKongTime';
import { formatActivityDate } from './screenFormatters';

const HOUR = 3_600_000;

// One test below fakes the clock; the real one is put back even when that test fails.
afterEach(() => jest.useRealTimers());

describe('Hong Kong time', () => {
  // Each start opens a window of 72 hours around a clock change in the United States, 8 March and
  // 1 November 2026. A value that kept its wall clock in such a local zone would be an hour off
  // there.
  test.each(['2026-03-07T00:00:00Z', '2026-10-31T00:00:00Z'])(
    'is right at every hour around the clock change after %s',
    (start) => {
      for (let instant = Date.parse(start); instant < Date.parse(start) + 72 * HOUR; instant += HOUR) {
        // Eight hours added and read as UTC give Hong Kong's wall clock without the date library:
        // midnight UTC on 7 March becomes 08:00.
        const wallClock = new Date(instant + 8 * HOUR).toISOString();
        const time = toHongKongTime(instant);
        expect(time.format()).toBe(`${wallClock.slice(0, 19)}+08:00`);
        expect(time.add(1, 'day').valueOf()).toBe(instant + 24 * HOUR);
        expect(time.startOf('day').valueOf()).toBe(Date.parse(`${wallClock.slice(0, 10)}T00:00:00+08:00`));
        // The other value is a plain one in the machine's zone, so `diff` has to convert it before
        // it can find exactly two days.
        expect(time.diff(dayjs(instant - 48 * HOUR), 'day', true)).toBe(2);
      }
    },
  );

  test('reads a day that it is compared with in Hong Kong', () => {
    const newYearMorning = toHongKongTime('2027-01-01T09:00:00+08:00');
    expect(newYearMorning.isAfter('2027-01-01')).toBe(true);
    expect(newYearMorning.isBefore('2027-01-01')).toBe(false);
    expect(newYearMorning.isSame('2027-01-01T09:00')).toBe(true);
    expect(newYearMorning.isSame('2027-01-01T20:00', 'day')).toBe(true);
  });

  test('a day begins at 16:00 UTC of the day before', () => {
    expect(fromHongKongDay('2027-01-01').toISOString()).toBe('2026-12-31T16:00:00.000Z');
    // The last text is 16:00 UTC written with another offset, so it already belongs to 1 January.
    expect(['2026-12-31T15:59:59Z', '2026-12-31T16:00:00Z', '2026-12-31T11:00:00-05:00'].map(toHongKongDay)).toEqual([
      '2026-12-31',
      '2027-01-01',
      '2027-01-01',
    ]);
  });

  test('a value keeps its instant when it leaves the zone or the app', () => {
    // One month after 31 January is cut to 28 February, and the end of that day in Hong Kong is
    // 15:59:59.999 UTC.
    const time = toHongKongTime('2027-01-31T09:30').add(1, 'month').endOf('month');
    expect(JSON.stringify(time)).toBe('"2027-02-28T15:59:59.999Z"');
    expect([time.utc().format('HH:mm'), time.utcOffset(-5).format('HH:mm')]).toEqual(['15:59', '10:59']);
    expect(toHongKongTime(time).isSame(time)).toBe(true);
  });

  test('comparisons follow the Hong Kong calendar', () => {
    jest.useFakeTimers({ now: Date.parse('2027-01-01T01:00:00+08:00') });
    expect([isToday('2027-01-01T23:00:00+08:00'), isToday('2026-12-31T23:59:00+08:00')]).toEqual([true, false]);
    // The clock stands at 01:00. A bare day means its midnight, which is past, while 01:01 is
    // still to come.
    expect([isFuture('2027-01-01'), isFuture('2027-01-01T01:01')]).toEqual([false, true]);
    expect(isSameYear('2026-12-31T16:00:00Z', '2027-06-01')).toBe(true);
    // 16:00 UTC on Friday 1 January is the first moment of Saturday in Hong Kong.
    expect(isWeekend('2027-01-01T16:00:00Z')).toBe(true);
    // The first pair lies two and a half days apart, and the fraction is cut towards zero: -2, not
    // -3.
    expect([
      getDateDiff('2027-01-01', '2027-01-03T12:00', 'day'),
      getDateDiff('2027-03-01', '2026-12-01', 'month'),
    ]).toEqual([-2, 3]);
    expect(formatActivityDate('2027-01-01T00:05:00+08:00')).toBe('1 Jan, 00:05');
    expect(formatActivityDate('2026-12-31T23:59:00+08:00')).toBe('31 Dec 2026, 23:59');
  });
});

test('only days that exist are valid dates', () => {
  // 29 February 2027 rolls over to 1 March and no longer matches its own text. "Tnoon" follows a
  // real day, but the text as a whole cannot be parsed.
  const texts = ['2028-02-29', '2027-02-29', '2027-02-01T10:00:00Z', '2027-02-01Tnoon', 'T+2', '', null];
  expect(texts.filter(isValidDate)).toEqual(['2028-02-29', '2027-02-01T10:00:00Z']);
});

// Part seconds are dropped and negative times stop at zero. "SHORT" changes its form at 60,000 ms,
// and minutes run on past 59 because there is no hour part.
test.each([
  [0, '00:00', '0'],
  [-1500, '00:00', '0'],
  [59_999, '00:59', '59'],
  [60_000, '01:00', '01:00'],
  [3_600_000, '60:00', '60:00'],
])('%i ms count down as %s and %s', (milliseconds, long, short) => {
  expect([formatSeconds(milliseconds, 'LONG'), formatSeconds(milliseconds, 'SHORT')]).toEqual([long, short]);
});

// The full form adds eight hours, so 17:30 on 4 March reads 01:30 on the 5th, while the day form
// keeps the day as written. 30 February rolls to 2 March, and a missing time counts as midnight
// UTC, hence 08:00.
test.each([
  ['202603041730', '05-03-2026 01:30 HKT', '04-03-2026'],
  [202612311600, '01-01-2027 00:00 HKT', '31-12-2026'],
  ['20260230', '02-03-2026 08:00 HKT', '02-03-2026'],
  ['abcdefgh', '-------- --:-- HKT', '--'],
])('the chart timestamp %p reads %s', (timestamp, full, day) => {
  expect([formatAsFullDateTime(timestamp), formatAsDayMonthYear(timestamp)]).toEqual([full, day]);
});

test('a chart timestamp is named after its month in Hong Kong', () => {
  // 17:00 UTC on 31 January is 01:00 on 1 February in Hong Kong, so the name must come from the
  // shifted date.
  expect([getFullDateHKT('202601311700').monthName, getFullDateHKT('soon').monthName]).toEqual(['Feb', '--']);
});
