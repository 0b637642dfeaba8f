/*
 * Checks the calculations behind the account figures with plain values and no rendering: payroll,
 * foreign rates, monthly averages and marked phrases.
 */
import { inCurrency, type MonthlyAverage, sortItems } from './averageBalances/months';
import { splitFcyRates } from './interest/useFcyEffectiveRates';
import { getStrArray } from './missions/getStrArray';
import { calculatePayroll } from './payroll/calculatePayroll';

// The first item decides: with 30,000 this month, the 1 of the second item is not added. When this
// month is 0, the result falls back to the 25,000 of the month before. An empty list counts as the
// previous month, a missing summary does not.
test.each([
  [undefined, false, 0],
  [{ items: [] }, true, 0],
  [{ items: [{ hkdEquivalent: 0, prevMonthHkdEquivalent: 25_000 }] }, true, 25_000],
  [{ items: [{ hkdEquivalent: 30_000, prevMonthHkdEquivalent: 25_000 }, { hkdEquivalent: 1 }] }, false, 30_000],
])('the salary of %j', (summary, isPrevMonth, totalSalary) => {
  expect(calculatePayroll(summary)).toEqual({ isPrevMonth, totalSalary });
});

test('foreign rates give the best tier of each currency that has one', () => {
  const tiers = (...rates: number[]) =>
    rates.map((effectiveRate) => ({ effectiveRate, lowerBoundary: 0, upperBoundary: null }));
  const currencies = [
    { denomination: 'HKD', tiers: tiers(0.01) },
    { denomination: 'USD', tiers: tiers(0.01, 0.02) },
    { denomination: 'CNY', tiers: [] },
    { denomination: 'JPY', tiers: tiers(0) },
  ] as const;
  // HKD is left out although it is in the list, and CNY because it has no tiers. USD gives the
  // higher of 0.01 and 0.02.
  expect(splitFcyRates(currencies, ['HKD', 'USD', 'CNY'])).toEqual({
    active: [{ denomination: 'USD', effectiveRate: 0.02 }],
    inactive: [{ denomination: 'JPY', effectiveRate: 0 }],
  });
});

test('a month lists Hong Kong dollars first, and a currency that it lacks at 0', () => {
  const currencyBalances = (['EUR', 'HKD', 'USD', 'CNY'] as const).map((currencyCode) => ({
    currencyCode,
    amount: 1,
    hkdEquivalent: 2,
  }));
  const month: MonthlyAverage = { year: 2027, month: 0, amount: 8, currencyCode: 'HKD', currencyBalances };
  expect(currencyBalances.sort(sortItems).map(({ currencyCode }) => currencyCode)).toEqual([
    'HKD',
    'CNY',
    'EUR',
    'USD',
  ]);
  // `toMatchObject` still compares array lengths, so one balance must remain.
  expect(inCurrency(month, 'JPY')).toMatchObject({ amount: 0, currencyCode: 'JPY', currencyBalances: [{ amount: 0 }] });
});

// A bracket without its partner marks nothing.
test.each([
  ['Up to [1.5%] on [100,000 HKD]', ['1.5%', '100,000 HKD']],
  ['a] b [c] [d', ['c']],
  ['plain', []],
])('the marked phrases of "%s"', (text, phrases) => {
  expect(getStrArray(text)).toEqual(phrases);
});
