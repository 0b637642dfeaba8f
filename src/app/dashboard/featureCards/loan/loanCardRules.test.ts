/*
 * Checks the rules behind the loan card: which loans a customer may take, and which entry the card
 * shows. The first runs through a table of eligibility answers and ranges, the second switches off
 * one fact after another.
 */
import { getLoanCardDisplayEntry } from './LoanCardDisplayEntry';
import { mapCashLocEligibilitySummary } from './mapCashLocEligibilitySummary';

const RANGE = { min: 5_000, max: 30_000 };
/**
 * The maximum lies below the minimum, so no amount fits the range.
 */
const TOO_SMALL = { min: 5_000, max: 1_200 };
const can = { canApply: true };
const cannot = { canApply: false };

// Each row holds a name, the answers for cash loan and top-up in that order, their two ranges, and
// whether each loan is expected to be open.
test.each([
  ['who can top up is not offered a second loan', [can, can], RANGE, RANGE, { cash: false, topUp: true }],
  ['without a loan to top up', [can, cannot], RANGE, null, { cash: true, topUp: false }],
  ['the limit lies below the smallest loan', [can, cannot], TOO_SMALL, null, { cash: false, topUp: false }],
  [
    'nor is there a cash loan when the top-up lacks credit',
    [can, can],
    RANGE,
    TOO_SMALL,
    { cash: false, topUp: false },
  ],
  ['no word from the bank', [undefined, undefined], RANGE, RANGE, { cash: false, topUp: false }],
])('cash loans: %s', (_name, [cashLoanEligibility, cashLoanTopupEligibility], cashLoanAmount, topUp, expected) => {
  const { cashLoan, cashLoanTopup } = mapCashLocEligibilitySummary({
    loanEligibilityCheck: { cashLoanEligibility, cashLoanTopupEligibility },
    cashLoanAmount,
    topupStaticRange: topUp && { range: topUp, remainingPrincipal: 1_000 },
  });
  expect({ cash: cashLoan.canApply, topUp: cashLoanTopup.canApply }).toEqual(expected);
  expect(cashLoan.maxAmountToBorrow).toBe(cashLoanAmount.max);
  // RANGE gives 30,000 - 1,000 = 29,000. TOO_SMALL gives 1,200 - 1,000 = 200, a figure that is
  // reported although the top-up is refused.
  expect(cashLoanTopup.maxAdditionalFunds).toBe(topUp ? topUp.max - 1_000 : 0);
});

test('empty rejection codes are left out', () => {
  const cashLoanEligibility = { canApply: false, rejectionCodes: ['', 'CREDIT_RISK', null] };
  const { cashLoan, cashLoanTopup } = mapCashLocEligibilitySummary({ loanEligibilityCheck: { cashLoanEligibility } });
  expect(cashLoan.rejectionCodes).toEqual(['CREDIT_RISK']);
  // The answer on top-ups is missing here, and its lists still have to be arrays.
  expect(cashLoanTopup).toMatchObject({ rejectionCodes: [], exceptionConditions: [] });
});

test('the loan card shows what matters most', () => {
  const all = {
    hasError: true,
    hasApplication: true,
    hasOffer: true,
    canTopUp: true,
    monthlyRepayment: 1_200,
    canBorrow: true,
  };
  const steps = [{}, { hasError: false }, { hasApplication: false }, { hasOffer: false }, { canTopUp: false }];
  // Object.assign changes the one shared object, so the steps add up and their order matters. By
  // the fourth, error, application and offer are all off, which leaves Topup.
  const entries = [...steps, { monthlyRepayment: 0 }, { canBorrow: false }].map((change) =>
    getLoanCardDisplayEntry(Object.assign(all, change)),
  );
  expect(entries).toEqual([
    'Error',
    'LoanApplication',
    'LoanOffer',
    'Topup',
    'MonthlyInstalment',
    'CashLoan',
    'Ineligible',
  ]);
});
