/*
 * Tries `seasonAt` at its edges: `[-4, 5]` lasts 10 days and rests 7, so it returns on days 13 and
 * 30, while `[-30, -1]` stays over.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Days, seasonAt } from './seasons.ts';

const CASES: [days: Days, day: number, season: Days][] = [
  [[-4, 5], -3, [-4, 5]],
  [[-4, 5], 12, [-4, 5]],
  [[-4, 5], 13, [13, 22]],
  [[-4, 5], 29, [13, 22]],
  [[-4, 5], 30, [30, 39]],
  [[-30, -1], 400, [-30, -1]],
];

for (const [days, day, season] of CASES) {
  test(`on day ${day}, what ran on ${days.join(' to ')} runs on ${season.join(' to ')}`, () => {
    assert.deepEqual(seasonAt(days, day), season);
  });
}
