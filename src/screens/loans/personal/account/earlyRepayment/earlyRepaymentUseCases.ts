import '#/domain/orders/texts';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { PersonalLoanStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch } from '#/core/state/hooks';
import { done, type Submission } from '#/core/submission/Submission';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { invalidatePersonalLoanAccountsCache } from '#/domain/loans/cacheInvalidation';
import { refetchLoanHubQueries } from '../../../common/events/refetchLoanHubQueries';
import { fetchPersonalLoanStatus } from '../../common/accounts/fetchPersonalLoanStatus';
import {
  PerformPersonalLoanEarlyRepaymentDocument,
  type PersonalLoanRepaymentQuoteFragment,
  usePersonalLoanEarlyRepaymentDetailsQuery,
} from '../account.generated';

export type PersonalLoanEarlyRepaymentSubmissionResult = 'SUCCESS' | 'FAILURE';

export type RepaymentQuote = PersonalLoanRepaymentQuoteFragment;

/** Never from the cache: the amount grows daily, and the customer decides on it. */
export function usePersonalLoanEarlyRepaymentDetailsUseCase({ loanId }: { loanId: string }) {
  const query = usePersonalLoanEarlyRepaymentDetailsQuery({
    variables: { input: { loanId } },
    fetchPolicy: 'network-only',
  });
  return useQueryState(query, (data) => data.personalLoanEarlyRepaymentDetails);
}

const repayEarly: Submission<{ loanId: string; quote: RepaymentQuote }, undefined> = {
  name: 'PerformPersonalLoanEarlyRepayment',
  title: 'order.repayEarly',
  tellsApart: { loanId: true, quote: false },
  isDoneOnce: true,
  async send({ loanId, quote }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: PerformPersonalLoanEarlyRepaymentDocument,
      variables: { input: { loanId, totalAmount: quote.total } },
      context: { requestId },
    });
    return data?.performPersonalLoanEarlyRepayment && done(undefined);
  },
  async find({ order }) {
    const status = await fetchPersonalLoanStatus(order.loanId);
    return status === PersonalLoanStatus.PendingClosure || status === PersonalLoanStatus.Closed
      ? done(undefined)
      : undefined;
  },
};

type Options = {
  loanId: string;
  onResult: (result: PersonalLoanEarlyRepaymentSubmissionResult, quote: RepaymentQuote) => void;
};

/** The screen stands in a `SubmissionFrame`. */
export function usePersonalLoanEarlyRepaymentSubmissionUseCase({ loanId, onResult }: Options) {
  const dispatch = useTypedDispatch();
  const { submit, ...submission } = useSubmission(
    {
      ...useRiskProfiled(repayEarly),
      refresh() {
        invalidatePersonalLoanAccountsCache();
        invalidateCacheAndRefetchQueries(['personalLoanAccountRepaymentScheduleDocument']);
        dispatch(refetchLoanHubQueries());
        return refetchActivitiesAndBalances();
      },
    },
    { onDone: (_, { quote }) => onResult('SUCCESS', quote), onRefused: (_, { quote }) => onResult('FAILURE', quote) },
  );
  return { submitPersonalLoanEarlyRepayment: (quote: RepaymentQuote) => submit({ loanId, quote }), submission };
}
