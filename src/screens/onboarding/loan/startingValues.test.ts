/*
 * Checks that the starting amount is the rounded midpoint, kept within the bounds.
 */
import { getStartingValues } from './startingValues';

test.each([
  [10_000, 23_600, 17_000],
  [10_200, 10_400, 10_200],
])('between %i and %i the calculator starts at %i', (min, max, expected) => {
  const bounds = { amountRange: { min, max }, tenorRange: { min: 3, max: 60, default: 24 } };
  expect(getStartingValues(bounds).defaultAmount).toBe(expected);
});
