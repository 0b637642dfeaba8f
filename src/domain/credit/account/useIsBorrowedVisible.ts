/*
 * Decides which borrowing entries to show, from the whitelist answer and a pending closure, and
 * adds the loan count.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetCustomerLoansCountQuery, useGetLocIsWhitelistedCustomerQuery } from './borrowing.generated';
import { useIsCreditAccountPendingClosure } from './creditAccountHooks';
import { COUNT_OF_LOANS } from './loanListInputs';

export function useIsBorrowedVisible() {
  const { data, ...status } = useQueryState(
    useGetLocIsWhitelistedCustomerQuery(),
    (answer) => answer.locWhitelistedCustomer,
  );
  const { accountStatusPendingClosure } = useIsCreditAccountPendingClosure();
  const loans = useGetCustomerLoansCountQuery({ variables: COUNT_OF_LOANS });

  // The status fields belong to the whitelist query alone, so the count can still be undefined
  // when they report success. Pending closure hides only the cash loan.
  return {
    customerLoansTotalCount: loans.data?.listCustomerLoans.totalCount,
    isCashLoanVisible: Boolean(data?.cash) && !accountStatusPendingClosure,
    isSplitPurchaseVisible: Boolean(data?.splitPurchase),
    ...status,
  };
}
