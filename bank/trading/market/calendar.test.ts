/*
 * Checks the calendar against known dates: days of rest in Hong Kong and New York, the bank's own
 * working days, and the hours of sessions in UTC.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { isTradingDay, marketDayOf, nextBusinessDay, nextTradingDay, sessionOf } from './calendar.ts';

/**
 * Keeps the days without trading, so a failed comparison names the very dates that are wrong.
 */
const closedOn = (market: 'HK' | 'US', days: string[]) => days.filter((day) => !isTradingDay(market, day));

test('Hong Kong rests on its feasts, and on the day after one that falls on a Sunday', () => {
  const feasts = [
    '2026-02-17',
    '2026-02-18',
    '2026-02-19',
    '2026-04-03',
    '2026-04-06',
    '2026-04-07',
    '2026-05-25',
    '2026-06-19',
    '2026-07-01',
    '2026-10-01',
    '2026-10-19',
    '2026-12-25',
    '2027-02-08',
    '2027-02-09',
  ];
  assert.deepEqual(closedOn('HK', feasts), feasts);
  // Trading goes on here: 25 September is the Mid-Autumn Festival itself, and the holiday is the
  // day after it.
  assert.deepEqual(
    closedOn('HK', ['2026-02-20', '2026-04-08', '2026-05-26', '2026-09-25', '2026-12-28', '2027-02-10']),
    [],
  );
});

test('New York rests on its holidays, moved off a weekend', () => {
  const holidays = [
    '2026-01-01',
    '2026-01-19',
    '2026-02-16',
    '2026-04-03',
    '2026-05-25',
    '2026-06-19',
    '2026-07-03',
    '2026-09-07',
    '2026-11-26',
    '2026-12-25',
  ];
  assert.deepEqual(closedOn('US', holidays), holidays);
  // New Year's Day of 2022 was a Saturday, yet the Friday before it was a trading day.
  assert.deepEqual(closedOn('US', ['2026-04-06', '2026-07-06', '2021-12-31']), []);
  // Independence Day is a Saturday in 2026 and is kept on Friday the 3rd, so Thursday is followed
  // by Monday.
  assert.equal(nextTradingDay('US', '2026-07-02'), '2026-07-06');
});

test('the bank itself works on Saturdays', () => {
  // From Friday, Saturday is the first business day and Monday the second, as Sunday is skipped.
  assert.equal(nextBusinessDay('2026-03-06', 2), '2026-03-09');
});

test('New York opens an hour earlier by our clock in summer', () => {
  // Summer time starts on 8 March and ends on 1 November 2026, so half past nine in New York moves
  // between 14:30 and 13:30 UTC.
  assert.equal(sessionOf('US', '2026-03-06').opensAt, '2026-03-06T14:30:00.000Z');
  assert.equal(sessionOf('US', '2026-03-09').opensAt, '2026-03-09T13:30:00.000Z');
  assert.equal(sessionOf('US', '2026-11-02').opensAt, '2026-11-02T14:30:00.000Z');
});

test('a day of virtual assets is one in Hong Kong, also before eight in the morning', () => {
  // 17:00 UTC is one in the morning of the 7th in Hong Kong. The day then ends at midnight there,
  // 16:00 UTC.
  assert.equal(marketDayOf('DA', '2026-03-06T17:00:00.000Z'), '2026-03-07');
  assert.equal(sessionOf('DA', '2026-03-07').closesAt, '2026-03-07T16:00:00.000Z');
});
