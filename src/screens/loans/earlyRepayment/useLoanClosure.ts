import { useEffect } from 'react';
import { LoanStatusV2 } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { resetSubmission, setLoanStatus, setLocId } from '#/store/cashLoan/cashLoanSlice';
import * as sets from '../common/events/loanEventSets';

/** Follows the bank's events about the closing of one loan, from `awaitClosure` on. */
export function useLoanClosure(locId: string, isPurchase: boolean) {
  const dispatch = useTypedDispatch();
  const status = useTypedSelector(({ cashLoan }) => (cashLoan.locId === locId ? cashLoan.loanStatus : null));

  useEffect(() => {
    dispatch(isPurchase ? sets.subscribePostSplitPurchaseEvents() : sets.subscribePostCashLoanEvents());
    return () => {
      dispatch(isPurchase ? sets.unsubscribePostSplitPurchaseEvents() : sets.unsubscribePostCashLoanEvents());
      dispatch(resetSubmission());
    };
  }, [dispatch, isPurchase]);

  function awaitClosure() {
    dispatch(setLocId(locId));
    dispatch(setLoanStatus(LoanStatusV2.Submitted));
  }

  return { awaitClosure, isClosed: status === LoanStatusV2.Closed, isRejected: status === LoanStatusV2.Rejected };
}
