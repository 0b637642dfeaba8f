/*
 * Checks what the credit card offers to customers without a credit line. Each case writes the
 * server's answers into the Apollo cache, runs the hook, and compares visibility and step.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { GetCreditAccountMetadataDocument } from '#/domain/credit/credit.generated';
import { CreditRepaymentDetailsDocument } from '#/domain/credit/repayment/repayment.generated';
import { NEVER_APPLIED } from '#/domain/credit/testCreditMetadata';
import { renderHookWithApp } from '#testing/renderWithApp';
import { stepOf, useCreditSpendCard } from './useCreditSpendCard';

// In the third case the application is pending as well, which shows that missing documents take
// precedence. In the last the step is still 'apply', and only `show` keeps the invitation away.
test.each([
  ['may apply', {}, true, 'apply'],
  ['has applied', { hasPendingApplication: true }, true, 'applied'],
  [
    'has to send documents',
    { hasPendingApplication: true, stories: { ...NEVER_APPLIED.stories, showDocumentsUploadStory: true } },
    true,
    'documents',
  ],
  ['was declined and has to wait', { isOnReapplyWaitlist: true }, false, 'apply'],
])('without a credit line, a customer who %s', async (_, history, show, step) => {
  apolloClient.writeQuery({
    query: GetCreditAccountMetadataDocument,
    data: { creditAccountMetadata: { ...NEVER_APPLIED, ...history } },
  });
  // An account of null is an answer, so `hasCredit` becomes false rather than undefined.
  apolloClient.writeQuery({
    query: CreditRepaymentDetailsDocument,
    data: { creditAccount: null, creditAccountStatement: null },
  });
  const { result } = await renderHookWithApp(useCreditSpendCard);
  expect(result.current).toMatchObject({ show, taglineProps: { hasCredit: false } });
  expect(stepOf(result.current.taglineProps)).toBe(step);
});
