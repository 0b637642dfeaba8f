/*
 * Checks the alert at, below and around the point where income equals the two repayments together.
 */
import { shouldShowRepaymentAmountAlert } from './shouldShowRepaymentAmountAlert';

// In plain floating point 0.1 + 0.2 is slightly more than 0.3, so the last row would wrongly give
// true without the high precision sum.
test.each([
  [100, 50, 50, false],
  [99.99, 50, 50, true],
  [0.3, 0.1, 0.2, false],
])('an income of %d against repayments of %d and %d', (income, secured, unsecured, isShown) => {
  expect(shouldShowRepaymentAmountAlert(income, secured, unsecured)).toBe(isShown);
});
