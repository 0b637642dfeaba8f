import { CreditRepaymentDetailsDocument } from '../repayment/repayment.generated';
import { apolloClient } from '#/core/graphql/apolloClient';

/** The screen asks again if this fails. */
export function prefetchCreditHome() {
  apolloClient.query({ query: CreditRepaymentDetailsDocument }).catch(() => undefined);
}
