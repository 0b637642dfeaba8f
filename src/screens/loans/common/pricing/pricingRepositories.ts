/*
 * Fetches loan prices for the calculator in two steps. One batch request covers an amount; if its
 * answer has no entry for the chosen tenor, a second request asks for that tenor alone. Cash loans
 * and top-ups have a hook each with the same steps, and toCalculatorPricing joins both answers
 * into one shape. The last hook picks between them by loan type.
 */
import { LoanType } from '#/domain/loans/loanTypes';
import {
  type LoanPricingFragment,
  useGetCashLocPricingQuery,
  useGetCashLocRangedBatchPricingQuery,
  useGetTopUpLocBatchPricingV2Query,
  useGetTopUpLocPricingV2Query,
} from './pricing.generated';

type PricingRequest = { amount?: number; tenor?: number; enabled?: boolean };

type Batch = { pricings: readonly LoanPricingFragment[] };
type Query = { loading: boolean; error?: unknown; refetch(): Promise<unknown> };

const entryOf = (batch: Batch | null | undefined, tenor: number) =>
  batch?.pricings.find((entry) => entry.tenor === tenor);

/**
 * False while the batch is still missing or no tenor is chosen, which holds the single request
 * back until it is known to be needed. With a batch for 6, 12 and 24 months, a tenor of 18 gives
 * true.
 */
const lacks = (batch: Batch | null | undefined, tenor: number) => Boolean(batch && tenor && !entryOf(batch, tenor));

function toCalculatorPricing(
  tenor: number,
  [batchQuery, batchPricing]: [Query, Batch | null | undefined],
  [singleQuery, single]: [Query, LoanPricingFragment | null | undefined],
) {
  // The batch entry wins. The single price counts only if it is for the present tenor, so a price
  // for another term is not shown under this one.
  const pricing = entryOf(batchPricing, tenor) ?? (single?.tenor === tenor ? single : undefined);
  return {
    data: batchPricing ? { batchPricing, pricing } : undefined,
    isLoading: batchQuery.loading || singleQuery.loading,
    isLoadingBatchPricing: batchQuery.loading,
    error: batchQuery.error ?? singleQuery.error,
    // The batch is asked again in each case, the single price only if it failed. allSettled
    // accepts the plain undefined that stands there otherwise, and does not reject when a request
    // fails.
    async refetch() {
      await Promise.allSettled([batchQuery.refetch(), singleQuery.error && singleQuery.refetch()]);
    },
  };
}

export function useCashLoanPricingRepository({ amount = 0, tenor = 0, enabled = true }: PricingRequest) {
  // An amount of 0, also the default, sends no request.
  const skip = !enabled || !amount;
  const batchQuery = useGetCashLocRangedBatchPricingQuery({ variables: { input: { amount } }, skip });
  // Dropped while skipped, so a batch the query may still hold is neither shown nor able to
  // trigger the single request.
  const batch = skip ? undefined : batchQuery.data?.cashLocRangedBatchPricingV2;
  const singleQuery = useGetCashLocPricingQuery({
    variables: { input: { amount, tenor } },
    skip: !lacks(batch, tenor),
  });
  return toCalculatorPricing(tenor, [batchQuery, batch], [singleQuery, singleQuery.data?.cashLocPricingV2]);
}

export function useTopUpLoanPricingRepository({ amount = 0, tenor = 0, enabled = true }: PricingRequest) {
  const skip = !enabled || !amount;
  const batchQuery = useGetTopUpLocBatchPricingV2Query({ variables: { input: { amount } }, skip });
  const batch = skip ? undefined : batchQuery.data?.customer.topupLocBatchPricingV2;
  const singleQuery = useGetTopUpLocPricingV2Query({
    variables: { input: { amount, tenor } },
    skip: !lacks(batch, tenor),
  });
  return toCalculatorPricing(tenor, [batchQuery, batch], [singleQuery, singleQuery.data?.customer.topupLocPricingV2]);
}

export function useGetLoanCalculatorPricingUseCase({
  loanType,
  enabled = true,
  ...request
}: PricingRequest & { loanType: LoanType }) {
  // Both hooks run on each render, as React requires, but at most one is enabled. Loan types other
  // than these two get the cash result with its requests off, and so no data.
  const cash = useCashLoanPricingRepository({ ...request, enabled: enabled && loanType === LoanType.CASH });
  const topUp = useTopUpLoanPricingRepository({ ...request, enabled: enabled && loanType === LoanType.TOP_UP });
  return loanType === LoanType.TOP_UP ? topUp : cash;
}
