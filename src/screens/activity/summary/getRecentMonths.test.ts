/*
 * Checks the twelve-month range with the clock held at half past midnight in Hong Kong, while it
 * is still March in UTC.
 */
import { getRecentMonths } from './getRecentMonths';

// April has begun in Hong Kong.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-31T16:30:00Z') }));
afterEach(() => jest.useRealTimers());

// The second case is the oldest month that the usual range still holds; the third is one month
// older and so moves the range.
test.each([
  [undefined, { from: '2025-05-01', to: '2026-04-30' }],
  ['2025-05-01', { from: '2025-05-01', to: '2026-04-30' }],
  ['2025-04-01', { from: '2024-05-01', to: '2025-04-30' }],
])('a year of months shows %s', (shown, period) => {
  expect(getRecentMonths(12, shown)).toEqual(period);
});
