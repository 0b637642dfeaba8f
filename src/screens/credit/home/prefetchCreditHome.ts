import { apolloClient } from '#/core/graphql/apolloClient';
import { prefetchNotices } from '#/domain/cards/notices/prefetchNotices';
import { CreditRepaymentDetailsDocument } from '#/domain/credit/repayment/repayment.generated';

/** The screen asks again if this fails. */
export function prefetchCreditHome() {
  apolloClient.query({ query: CreditRepaymentDetailsDocument }).catch(() => undefined);
  prefetchNotices();
}
