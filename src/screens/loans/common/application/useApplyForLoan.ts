import { useEffect } from 'react';
import type { AppError } from '#/core/errors/AppError';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { refetchActivitiesAndBalances } from '#/screens/accounts/data/refetchActivitiesAndBalances';
import { useRiskProfiled } from '#/screens/credit/useRiskProfiled';
import { resetSubmission, setIsLoadingApi } from '#/store/cashLoan/cashLoanSlice';
import { LoanType } from '#/store/cashLoan/loanTypes';
import * as sets from '../events/loanEventSets';
import { refetchLoanHubQueries } from '../events/refetchLoanHubQueries';
import { addNewUnavailableName } from '../steps/unavailableNames';
import { applyForLoan, type LoanOrder, type LoanOutcome } from './applyForLoan';
import { LoanApplicationStatus } from './mapCashLocApplicationResult';

type Handlers = {
  /** Nothing when the bank has the application and says no more. */
  onOutcome(outcome: LoanOutcome | undefined): void;
  onRefused(error: AppError, order: LoanOrder): void;
};

/** Submits a cash loan or a top-up. The screen stands in a `SubmissionFrame`. */
export function useApplyForLoan(loanType: LoanType, { onOutcome, onRefused }: Handlers) {
  const dispatch = useTypedDispatch();
  const hasOffers = useIsCustomerFeatureFlagEnabled('loan_offer_v2');

  function finish(outcome: LoanOutcome | undefined, { loanName }: LoanOrder) {
    const isRejected = outcome?.status === LoanApplicationStatus.REJECTED || outcome?.loanOfferId;
    if (!isRejected) addNewUnavailableName(loanName, loanType);
    onOutcome(outcome);
  }

  const submission = useSubmission(
    {
      ...useRiskProfiled(applyForLoan(loanType, hasOffers)),
      refresh() {
        dispatch(refetchLoanHubQueries());
        // Prices carry a reward that is given once.
        invalidateCacheAndRefetchQueries(['cashLocRangedBatchPricingV2', 'cashLocPricingV2']);
        return refetchActivitiesAndBalances();
      },
    },
    {
      onDone: finish,
      onProcessing: finish,
      onRefused(error, order) {
        dispatch(resetSubmission());
        onRefused(error, order);
      },
    },
  );

  const { isSubmitting } = submission;
  useEffect(() => {
    if (!isSubmitting) return;
    const isTopUp = loanType === LoanType.TOP_UP;
    dispatch(setIsLoadingApi(true));
    dispatch(isTopUp ? sets.subscribePostTopUpLoanApplicationEvents() : sets.subscribePostCashLoanEvents());
    return () => {
      dispatch(isTopUp ? sets.unsubscribePostTopUpLoanApplicationEvents() : sets.unsubscribePostCashLoanEvents());
      dispatch(setIsLoadingApi(false));
    };
  }, [dispatch, isSubmitting, loanType]);

  return submission;
}
