import { apolloClient } from '#/core/graphql/apolloClient';
import { prefetchNotices, readCreditAccount } from '#/domain/cards/notices/prefetchNotices';
import { CreditRepaymentDetailsDocument } from '#/domain/credit/repayment/repayment.generated';

/** The screen asks again if this fails. */
export function prefetchCreditHome() {
  apolloClient.query({ query: CreditRepaymentDetailsDocument }).catch(() => undefined);
  if (readCreditAccount()) prefetchNotices();
}
