/*
 * Pins down four loan rules with small tables: the shortest affordable tenor, the reading of a
 * soft rejection, the wait for a valid declaration, and whether an offer can be taken unchanged.
 * The first and the last share one list of limits by tenor, which is deliberately not in ascending
 * order.
 */
import { asFarAsItFits } from '#/domain/loans/application/loanLimits';
import { applyMinTenor } from '#/domain/loans/application/minTenor';
import { waitForValidDeclaration } from '#/domain/loans/debts/waitForValidDeclaration';
import { passTime } from '#testing/passTime';
import { mapCashLocApplicationResult } from './application/mapCashLocApplicationResult';

const loanAmounts = [
  { tenor: 12, maxLoanAmountCanBorrow: 20_000 },
  { tenor: 6, maxLoanAmountCanBorrow: 10_000 },
];
const buffered = { maxMonthlyRepayment: 1100, bufferFactor: 0.01 };

// For 15,000 the list needs 12 months; where only 24, 18 and 6 are offered, the choice moves up to
// 18. The buffer rows fit a monthly charge of amount times factor: 12,000 costs 120, which leaves
// 980 of the 1,100, and 12,000 / 980 is 12.2, so 13 months. For 200,000 the charge of 2,000
// already exceeds the limit. What cannot be afforded yields the maximum of 60.
test.each([
  ['the list, in any order', { loanAmounts, amount: 10_000, tenor: 3 }, [6, 6, true]],
  ['a longer tenor stays', { loanAmounts, amount: 15_000, tenor: 24 }, [12, 24, true]],
  ['the next box', { loanAmounts, amount: 15_000, tenor: 6, offeredTenors: [24, 18, 6] }, [12, 18, true]],
  ['above every entry', { loanAmounts, amount: 20_001, tenor: 6 }, [60, 60, false]],
  ['the buffer', { ...buffered, amount: 12_000, tenor: 12 }, [13, 13, true]],
  ['more months than there are', { ...buffered, amount: 50_000, tenor: 12 }, [60, 60, false]],
  ['interest alone is too much', { ...buffered, amount: 200_000, tenor: 12 }, [60, 60, false]],
])('the shortest tenor: %s', (_, inputs, expected) => {
  const { shortest, tenor, isAffordable } = applyMinTenor({ minTenor: 3, maxTenor: 60, ...inputs });
  expect([shortest, tenor, isAffordable]).toEqual(expected);
});

// The first row meets the conditions for LOAN_OFFER; the next three each break one of them, and
// the last is not rejected at all.
test.each([
  [{}, 'a', 'LOAN_OFFER'],
  [{}, 'another', 'REJECTED'],
  [{ cashLoanTopupApplicationId: 'a' }, 'a', 'REJECTED'],
  [{ rejectionReason: { ficoSoftReject: false } }, 'a', 'REJECTED'],
  [{ statusV2: 'APPROVED' as const }, 'a', 'PENDING'],
])('a soft rejection with %j and an offer from loan %s is %s', (changes, originationLoanId, status) => {
  const loan = { id: 'a', statusV2: 'REJECTED' as const, rejectionReason: { ficoSoftReject: true }, ...changes };
  expect(mapCashLocApplicationResult(loan, { id: 'offer', originationLoanId }).status).toBe(status);
});

// The third reading must come no sooner than 12 seconds and before 21. It is also the last, though
// the clock runs on to 40.
test.each([
  [12_000, true, 3],
  [21_000, false, 3],
])('a declaration that is valid after %i ms gives %s', async (validAfter, expected, readings) => {
  jest.useFakeTimers();
  const validAt = Date.now() + validAfter;
  const read = jest.fn(async () => Date.now() >= validAt);
  const wait = waitForValidDeclaration(read, new AbortController().signal);
  await passTime(40_000);
  // Real time returns before the expectation, so a failure there does not leave later tests on a
  // fake clock.
  jest.useRealTimers();
  expect([await wait, read.mock.calls.length]).toEqual([expected, readings]);
});

// The limits are inclusive: 10,000 over 6 months just fits, 10,001 does not. 4,000 is under the
// minimum of 5,000, and 9 months has no entry in the list. The refused offers must still come
// back, with isTaken false, since a missing result would fail the comparison.
test.each([
  [10_000, 6, true],
  [10_001, 6, false],
  [4_000, 6, false],
  [10_000, 9, false],
])('an offer of %i over %i months is taken as it stands: %s', (amount, tenor, isTaken) => {
  const offer = { amount, pricing: { tenor }, isTaken: true };
  expect(asFarAsItFits(offer, { range: { min: 5_000 }, loanAmounts })?.isTaken).toBe(isTaken);
});
