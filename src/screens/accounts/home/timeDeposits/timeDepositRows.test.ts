/*
 * Tests the pure helpers behind the time deposit rows: day counts, sort order, background pattern
 * and pill. The day counts run on a faked clock, while the other tests only pass values in. Tables
 * hold the cases at the edges, such as the last hours of a term or the month at which a pattern
 * changes.
 */
import { TimeDepositAccountStatus, TimeDepositProductTenorUnit } from '#/core/graphql/schema.generated';
import {
  compareTimeDepositAccounts,
  formatDaysLeft,
  getPillLabelProps,
  getTimeDepositDays,
  getTimeDepositPattern,
} from './timeDepositRows';

// Puts the real clock back, so a date fixed by one case can't leak into the next.
afterEach(() => jest.useRealTimers());

describe('the days of a term', () => {
  // 1 to 31 March in Hong Kong, across New York's change of clocks.
  const term = { startDate: '2027-03-01T02:15:00Z', maturityDate: '2027-03-30T16:00:00Z' };

  // Columns are the case, the time now, days spent, days left and the rounded text. Noon in Hong
  // Kong is 04:00 UTC, hence 0.5 spent and 29.5 left, shown as 30.
  test.each([
    ['before it starts', '2027-02-20T00:00:00Z', 0, 30, '30'],
    ['at noon of its first day', '2027-03-01T04:00:00Z', 0.5, 29.5, '30'],
    ['in its last hours', '2027-03-30T10:00:00Z', 29.75, 0.25, '1'],
    ['after it has ended', '2027-04-02T00:00:00Z', 30, 0, '0'],
  ])('%s', (_, now, daysSpend, daysLeft, text) => {
    // Must come before the call below, which passes no `now` and so reads Date.now().
    jest.useFakeTimers({ now: new Date(now) });
    expect(getTimeDepositDays(term)).toEqual({ daysFullDuration: 30, daysSpend, daysLeft });
    expect(formatDaysLeft(daysLeft)).toBe(text);
  });

  test('are unknown while a date is missing', () => {
    expect(getTimeDepositDays({ ...term, maturityDate: null })).toBeUndefined();
    expect(getTimeDepositDays({ ...term, startDate: null })).toBeUndefined();
  });
});

test('deposits go by maturity day, then the larger, then the older; undated ones last', () => {
  const deposit = (maturityDate: string | null, principalAmount: number, startDate: string | null) => ({
    maturityDate,
    principalAmount,
    startDate,
  });
  // The three deposits of 1 March tie on maturity although their times differ: 5000 leads, and the
  // two of 1000 go by start date.
  const inOrder = [
    deposit('2027-02-01T15:00:00Z', 10, '2027-01-01T15:00:00Z'),
    deposit('2027-03-01T22:00:00Z', 5000, '2027-01-05T15:00:00Z'),
    deposit('2027-03-01T18:00:00Z', 1000, '2027-01-01T15:00:00Z'),
    deposit('2027-03-01T15:00:00Z', 1000, '2027-01-02T15:00:00Z'),
    deposit(null, 9000, null),
    deposit(null, 8000, null),
  ];
  // Starts from the reverse, because a stable sort would leave tied rows in the order given and
  // hide a missing rule.
  expect([...inOrder].reverse().sort(compareTimeDepositAccounts)).toEqual(inOrder);
});

// 6 and 7 months lie on either side of a limit; 90 days shows that the number alone doesn't count.
test.each([
  [90, TimeDepositProductTenorUnit.Day, 'TimeDeposit1'],
  [0, TimeDepositProductTenorUnit.Month, 'TimeDeposit1'],
  [6, TimeDepositProductTenorUnit.Month, 'TimeDeposit2'],
  [7, TimeDepositProductTenorUnit.Month, 'TimeDeposit3'],
  [12, TimeDepositProductTenorUnit.Month, 'TimeDeposit3'],
  [24, TimeDepositProductTenorUnit.Month, 'TimeDeposit5'],
  [31, TimeDepositProductTenorUnit.Month, 'TimeDeposit7'],
])('a term of %d %s has the pattern %s', (tenor, tenorUnit, pattern) => {
  expect(getTimeDepositPattern({ tenor, tenorUnit })).toBe(pattern);
});

test.each([
  [TimeDepositAccountStatus.PendingOpening, true, 'accounts.pendingToOpen.pill'],
  [TimeDepositAccountStatus.PendingClosure, true, 'accounts.pendingToClose.pill'],
  [TimeDepositAccountStatus.Opened, true, 'accounts.deposit.td.autoRenew.label'],
  [TimeDepositAccountStatus.Opened, false, undefined],
])('the pill of a deposit that is %s, renewing: %s', (status, renews, label) => {
  // The translation function returns the key itself, so the test doesn't depend on wording.
  expect(getPillLabelProps((key) => key, status, renews)?.pillLabel).toBe(label);
});
