import { useEffect } from 'react';
import { LoanStatusV2 } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import * as sets from '../common/events/loanEventSets';
import { resetSubmission, setLoanStatus, setLocId } from '../common/state/cashLoanSlice';
import { useEarlyRepaymentOfLoanQuery } from './earlyRepayment.generated';

/** Follows the bank's events about the closing of one loan, from `awaitClosure` on. */
export function useLoanClosure(locId: string, isPurchase: boolean, isAccepted: boolean) {
  const dispatch = useTypedDispatch();
  const status = useTypedSelector(({ cashLoan }) => (cashLoan.locId === locId ? cashLoan.loanStatus : null));

  // A rejection does not say which attempt it is about, so the loan's own record decides.
  const doubtsOutcome = isAccepted && status === LoanStatusV2.Rejected;
  const loan = useEarlyRepaymentOfLoanQuery({ variables: { locId }, fetchPolicy: 'no-cache', skip: !doubtsOutcome })
    .data?.loanDetails;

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

  return {
    awaitClosure,
    isClosed: status === LoanStatusV2.Closed || loan?.statusV2 === LoanStatusV2.Closed,
    isRejected: loan?.earlyRepayment?.isRejected === true,
  };
}
