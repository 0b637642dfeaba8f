/*
 * Checks, for both kinds of submission, which found loans leave room to apply for the same one
 * again after the answer was lost.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { isOver } from '#/core/submission/Submission';
import { LoanType } from '#/domain/loans/loanTypes';
import { applyForLoan } from './applyForLoan';
import { applyOnLine } from './applyOnLine';

/**
 * Both are built from the same rule for a finished loan, so each case must give the same verdict
 * in either.
 */
const submissions = [
  applyForLoan(LoanType.CASH, false),
  applyOnLine({ name: 'Split', tellsApart: {}, mutate: async () => ({ data: undefined }) }),
];

test.each([
  ['that runs', { statusV2: 'ACTIVE' }, false],
  ['that was turned down', { statusV2: 'REJECTED', rejectionReason: { code: 'CREDIT_RISK' } }, false],
  ['that the customer cancelled', { statusV2: 'REJECTED', rejectionReason: { code: 'CANCELLED' } }, true],
  ['that is repaid', { statusV2: 'CLOSED' }, true],
])('after a lost answer, a loan %s makes way for another like it: %s', async (_, loan, makesWay) => {
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { loanOfRequest: { id: 'loan', ...loan } } });
  for (const { find } of submissions) {
    // Nothing was accepted before, so the loan is looked up by the request id alone.
    const verdict = await find?.({ order: {} as never, requestId: 'lost', sentAt: 0 });
    expect(isOver(verdict ?? undefined)).toBe(makesWay);
  }
});
