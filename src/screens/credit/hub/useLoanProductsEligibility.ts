import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { getSplitStatementEligibilityDetails } from '#/screens/loans/splitStatement/getSplitStatementEligibilityDetails';
import { useCheckSplitStatementEligibilityQuery } from '#/screens/loans/splitStatement/splitStatement.generated';
import { useCreditFeatures } from '../account/creditAccountHooks';
import { useIsBorrowedVisible } from '../account/useIsBorrowedVisible';

/** Which loans on the credit line the customer is offered at all. */
export function useLoanProductsEligibility() {
  const { balanceTransfer = false } = useCreditFeatures();
  const { isCashLoanVisible, isSplitPurchaseVisible, ...whitelisting } = useIsBorrowedVisible();
  const statement = useQueryState(useCheckSplitStatementEligibilityQuery(), (answer) => answer);
  return {
    balanceTransfer,
    cashLoan: isCashLoanVisible,
    splitPurchase: isSplitPurchaseVisible,
    splitStatement: getSplitStatementEligibilityDetails(statement.data).isEligibleForSplitStatement,
    ...combineQueries(whitelisting, statement),
  };
}
