/*
 * Pins the edges of `takesBoost` with a boost ceiling of 60,000: both the line's own limit and a
 * cent above the ceiling give false.
 */
import { type CreditBoostFigures, takesBoost } from './creditBoostRules';

test.each([
  ['what the line covers', 20_000, 20_000, false],
  ['a cent more', 20_000, 20_000.01, true],
  ['anything, once the line is used up', 0, 5000, true],
  ['more than the boost carries', 0, 60_000.01, false],
])('a loan for %s', (_, maxTotalRepaymentWithoutBoost, totalRepayment, isTaken) => {
  const figures = { eligible: true, maxTotalRepaymentWithoutBoost, maxTotalRepaymentWithBoost: 60_000 };
  expect(takesBoost(figures as CreditBoostFigures, totalRepayment)).toBe(isTaken);
});
