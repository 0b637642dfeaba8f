/*
 * Wraps a loan submission in what all loan types here share: risk profiling, refreshing of data,
 * and event subscriptions while it runs. The caller supplies the application and its handlers, and
 * the loan type selects the events. Refusals first reset the shared submission state and then
 * reach the caller's handler.
 */
import { useEffect } from 'react';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { useTypedDispatch } from '#/core/state/hooks';
import type { Submission } from '#/core/submission/Submission';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { type OutcomeHandlers, useSubmission } from '#/core/submission/useSubmission';
import type { LoanType } from '#/domain/loans/loanTypes';
import * as sets from '../events/loanEventSets';
import { refetchLoanHubQueries } from '../events/refetchLoanHubQueries';
import { resetSubmission, setIsLoadingApi } from '../state/cashLoanSlice';

const AS_CASH_LOAN = [sets.subscribePostCashLoanEvents, sets.unsubscribePostCashLoanEvents] as const;

/**
 * Each pair is subscribe first, then unsubscribe, and the effect below destructures it by
 * position. The lookup has no fallback, so a new loan type needs an entry here.
 */
const EVENT_SETS = {
  CASH: AS_CASH_LOAN,
  BALANCE_TRANSFER: AS_CASH_LOAN,
  PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER: AS_CASH_LOAN,
  TOP_UP: [sets.subscribePostTopUpLoanApplicationEvents, sets.unsubscribePostTopUpLoanApplicationEvents],
  SPLIT_PURCHASE: [sets.subscribePostSplitPurchaseEvents, sets.unsubscribePostSplitPurchaseEvents],
  SPLIT_STATEMENT: [sets.subscribePostSplitStatementEvents, sets.unsubscribePostSplitStatementEvents],
} as const;

/** What surrounds every application on the credit line. The screen stands in a `SubmissionFrame`. */
export function useLoanSubmission<Order, Result>(
  loanType: LoanType,
  application: Submission<Order, Result>,
  handlers: OutcomeHandlers<NoInfer<Order>, NoInfer<Result>>,
) {
  const dispatch = useTypedDispatch();
  // The refresh stands after the spread and so replaces one that the application might bring. It
  // returns only the promise for activities and balances; the hub and price refetches are started
  // without being waited for.
  const submission = useSubmission(
    {
      ...useRiskProfiled(application),
      refresh() {
        dispatch(refetchLoanHubQueries());
        // Prices carry a reward that is given once.
        invalidateCacheAndRefetchQueries(['cashLocRangedBatchPricingV2', 'cashLocPricingV2']);
        return refetchActivitiesAndBalances();
      },
    },
    {
      ...handlers,
      onRefused(error, order) {
        // The reset is dispatched before the handler runs, so that whatever the handler stores or
        // shows comes after it.
        dispatch(resetSubmission());
        handlers.onRefused(error, order);
      },
    },
  );

  const { isSubmitting } = submission;
  useEffect(() => {
    // The cleanup runs when submitting ends, when the loan type changes or when the screen
    // unmounts, so each subscription is paired with its own unsubscribe and the loading flag does
    // not stay on.
    if (!isSubmitting) return;
    const [subscribe, unsubscribe] = EVENT_SETS[loanType];
    dispatch(setIsLoadingApi(true));
    dispatch(subscribe());
    return () => {
      dispatch(unsubscribe());
      dispatch(setIsLoadingApi(false));
    };
  }, [dispatch, isSubmitting, loanType]);

  return submission;
}
