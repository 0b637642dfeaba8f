import { apolloClient } from '#/core/graphql/apolloClient';
import { prefetch } from '#/core/graphql/prefetch';
import { prefetchNotices, readCreditAccount } from '#/domain/cards/notices/prefetchNotices';
import {
  CreditRepaymentDetailsDocument,
  RecurringRepaymentsDocument,
} from '#/domain/credit/repayment/repayment.generated';

/** The screen asks again if this fails. */
export function prefetchCreditHome() {
  apolloClient.query({ query: CreditRepaymentDetailsDocument }).catch(() => undefined);
  if (readCreditAccount()) prefetchNotices();
}

/** A repayment that failed stands above the amounts to choose from. */
export function prefetchRepaymentHome() {
  apolloClient.query({ query: CreditRepaymentDetailsDocument }).catch(() => undefined);
  prefetch({ query: RecurringRepaymentsDocument });
}
