/*
 * Gives one interface to the batch prices of cash loans and top-ups: the data of a query hook, and
 * a refetch that goes through the Apollo client. That refetch takes its own input and ignores the
 * amount and tenors given to the hook, so it also works while the hook is disabled.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { LoanType } from '#/domain/loans/loanTypes';
import {
  GetCashLocRangedBatchPricingDocument,
  GetTopUpLocBatchPricingV2Document,
  useGetCashLocRangedBatchPricingQuery,
  useGetTopUpLocBatchPricingV2Query,
} from './pricing.generated';

export type BatchInput = { amount: number; tenors?: number[] };

// Through the client: a hook's own request would end with the screen that is closing.
async function fetchCash(input: BatchInput) {
  // The network-only policy sends the request even if the cache already holds an answer for this
  // input.
  await apolloClient.query({
    query: GetCashLocRangedBatchPricingDocument,
    variables: { input },
    fetchPolicy: 'network-only',
  });
}

async function fetchTopUp(input: BatchInput) {
  await apolloClient.query({
    query: GetTopUpLocBatchPricingV2Document,
    variables: { input },
    fetchPolicy: 'network-only',
  });
}

type Request = Partial<BatchInput> & { loanType: LoanType; enabled?: boolean };

export function useRangedBatchLoanPricingRepository({ loanType, amount = 0, tenors, enabled = true }: Request) {
  const variables = { input: { amount, tenors } };
  // Both query hooks are called on each render to keep their order; this leaves at most the one
  // for the loan type unskipped.
  const skips = (type: LoanType) => !enabled || !amount || loanType !== type;
  const cash = useGetCashLocRangedBatchPricingQuery({ variables, fetchPolicy: 'standby', skip: skips(LoanType.CASH) });
  const topUp = useGetTopUpLocBatchPricingV2Query({ variables, skip: skips(LoanType.TOP_UP) });

  if (loanType === LoanType.CASH) {
    return {
      data: cash.data?.cashLocRangedBatchPricingV2,
      loading: cash.loading,
      error: cash.error,
      refetch: fetchCash,
    };
  }
  // Other loan types have no batch prices here, so callers must allow for undefined.
  if (loanType !== LoanType.TOP_UP) return undefined;
  const data = topUp.data?.customer.topupLocBatchPricingV2;
  return { data, loading: topUp.loading, error: topUp.error, refetch: fetchTopUp };
}
