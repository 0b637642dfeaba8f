/*
 * Checks which currency the banner promotes at a given hour and how its highest rate is worked
 * out.
 */
import { getPromotedDenomination, getTimeDepositMaxRate } from './promotions';

/**
 * The rest arguments become the new-fund tiers in order, so the first one given is the one that
 * counts.
 */
const tier = (baseRate: number, bonusRate: number, ...newFundRates: number[]) => ({
  baseRate,
  bonusRate,
  newFundBonusRateTiers: newFundRates.map((rate) => ({ rate })),
});
const product = (denomination: string, ...interestRateTiers: ReturnType<typeof tier>[]) => ({
  denomination,
  interestRateTiers,
});

// Repeated currencies count once: at 13:10 two remain, 13 % 2 is 1, and USD wins.
test.each([
  [['HKD', 'HKD', 'USD'], '00:30', 'HKD'],
  [['HKD', 'HKD', 'USD'], '13:10', 'USD'],
  [['HKD', 'USD', 'GBP'], '23:00', 'GBP'],
  [[], '13:10', undefined],
])('of %j, at %s UTC, the banner promotes %s', (currencies, time, promoted) => {
  // The Z fixes the time to UTC, so the machine's time zone has no effect.
  const products = currencies.map((currency) => product(currency));
  expect(getPromotedDenomination(products, new Date(`2026-03-02T${time}Z`))).toBe(promoted);
});

test('the highest rate is exact, of any tier of that currency, with the first new-fund bonus only', () => {
  const products = [product('HKD', tier(0.025, 0), tier(0.02, 0.005, 0.01, 0.02)), product('USD', tier(0.1, 0.2))];
  // For HKD, 0.02 + 0.005 + 0.01 gives 0.035 and beats 0.025. Plain floating-point addition would
  // miss 0.3 for USD.
  expect(['HKD', 'USD', 'GBP'].map((currency) => getTimeDepositMaxRate(currency, products))).toEqual([0.035, 0.3, 0]);
});
