import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { RepayLoanEarlyInput } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { done, refused, type Submission } from '#/core/submission/Submission';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { type OutcomeHandlers, useSubmission } from '#/core/submission/useSubmission';
import { refetchLoanHubQueries } from '../common/events/refetchLoanHubQueries';
import {
  type EarlyRepaymentFragment,
  EarlyRepaymentOfLoanDocument,
  RepayLoanEarlyDocument,
} from './earlyRepayment.generated';

type Order = Omit<RepayLoanEarlyInput, 'requestId'>;

/** The loan keeps its latest early repayment, which may be an earlier one. */
function verdictOf(repayment: EarlyRepaymentFragment | null | undefined, requestId: string) {
  if (repayment?.requestId !== requestId) return undefined;
  return repayment.isRejected ? refused() : done(repayment);
}

export const repayLoanEarly: Submission<Order, EarlyRepaymentFragment> = {
  name: 'RepayLoanEarly',
  title: 'order.repayEarly',
  tellsApart: { locId: true, fromAccountId: false, totalAmount: false },

  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: RepayLoanEarlyDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.repayLoanEarly.earlyRepayment, requestId);
  },

  async find({ order: { locId }, requestId }) {
    const { data } = await apolloClient.query({
      query: EarlyRepaymentOfLoanDocument,
      variables: { locId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.loanDetails.earlyRepayment, requestId);
  },
};

export function useRepayEarly(handlers: OutcomeHandlers<Order, EarlyRepaymentFragment>) {
  const dispatch = useTypedDispatch();
  function refresh() {
    dispatch(refetchLoanHubQueries());
    return refetchActivitiesAndBalances();
  }
  return useSubmission({ ...useRiskProfiled(repayLoanEarly), refresh }, handlers);
}
