import { getWithdrawalFigures } from './getWithdrawalFigures';

test.each([
  [10, { fee: 1000, payout: 0, isPossible: false }],
  [9.99, { fee: 999.99, payout: 0.01, isPossible: true }],
])('takes the fee and %d of upfront interest off the principal', (upfrontInterestAmount, figures) => {
  expect(getWithdrawalFigures({ principalAmount: 1000, earlyClosureFee: 990, upfrontInterestAmount })).toEqual(figures);
});
