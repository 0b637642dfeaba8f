/*
 * Pins down the rounding and the range check of the order estimates with tables of cases.
 */
import { calculateEstimatedQuantity, isLimitPriceOutOfRange } from './estimates';

// 100 / 30,000 is 0.00333…, which gives 0.003333 at six places. In floating point 0.3 / 0.1 falls
// just under 3, so plainly rounding down would give 2.
test.each([
  [100, 30_000, 6, 0.003333],
  [100, 30_000, '6', 0.003333],
  [0.3, 0.1, 0, 3],
])('%d dollars at %d buy, to %s places, %d', (amount, price, places, quantity) => {
  expect(calculateEstimatedQuantity(amount, price, places)).toBe(quantity);
});

// A limit exactly 20% away, 80 or 120 against 100, is still in range. A limit of 0 or an unknown
// market price counts as in range.
test.each([
  [100, 120, false],
  [100, 80, false],
  [100, 120.01, true],
  [100, 79, true],
  // With plain numbers this one is a hair above the threshold.
  [4.35, 3.48, false],
  [100, 0, false],
  [undefined, 120, false],
])('at a market price of %s, a limit of %s is out of range: %s', (market, limit, isOutOfRange) => {
  expect(isLimitPriceOutOfRange(market, limit)).toBe(isOutOfRange);
});
