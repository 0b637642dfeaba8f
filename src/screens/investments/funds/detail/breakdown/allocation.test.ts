/*
 * Checks the pure functions behind the breakdown chart: which views a fund offers, where the total
 * comes from, how colours are given out and how surplus entries are merged. Nothing is rendered.
 */
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import {
  type Breakdowns,
  generateColorFromFundAllocation,
  getAllocationModuleProps,
  getAllocations,
  getAllocationViews,
} from './allocation';

// The undefined row stands for a fund whose asset class isn't known.
test.each([
  ['FIXED_INCOME', ['assets', 'ratings', 'sectors']],
  ['EQUITY', ['assets', 'regions', 'sectors']],
  ['MONEY_MARKET', ['assets', 'regions']],
  [undefined, ['assets', 'regions']],
] as const)('a %s fund offers %p', (assetClass, views) => {
  expect(getAllocationViews(assetClass)).toEqual(views);
});

test('the ratings are counted, whatever the bank’s totals say', () => {
  // Holds no total for the ratings. The 9 can only be reached through the default branch, which
  // the unknown view name takes.
  const breakdowns = { creditRatingsBreakdown: { AAA: 50, AA: 30, A: 20 }, sectorBreakdownTotal: 9 } as unknown;
  expect(getAllocationModuleProps(breakdowns as Breakdowns, 'ratings').total).toBe(3);
  expect(getAllocationModuleProps(breakdowns as Breakdowns, 'nonsense').total).toBe(9);
  expect(getAllocationModuleProps(undefined, 'ratings').total).toBeUndefined();
});

test('the last entry has the last colour', () => {
  const colors = [0, 1, 2, 3].map((index) => generateColorFromFundAllocation(4, index));
  expect(colors).toEqual([
    ColorsHex.TRAVEL,
    ColorsHex.DIGITAL_WALLETS,
    ColorsHex.INVESTMENTS,
    ColorsHex.GIFTS_DONATIONS,
  ]);
  // A single entry is both first and last, and last wins.
  expect(generateColorFromFundAllocation(1, 0)).toBe(ColorsHex.GIFTS_DONATIONS);
});

test('what exceeds eleven entries joins the others, and the sum stays', () => {
  // Twelve shares from 8 down to 6.9. Ten keep their names; 7 and 6.9 join the 10.6 to make 24.5.
  const breakdown = Object.fromEntries([...Array(12).keys()].map((index) => [`S${index}`, 8 - index * 0.1]));
  const allocations = getAllocations({ OTHERS: 10.6, ...breakdown });
  expect(allocations).toHaveLength(11);
  expect(allocations[0]).toEqual({ category: 'S0', percentage: 8 });
  expect(allocations.at(-1)).toEqual({ category: 'OTHERS', percentage: 24.5 });
});
