/*
 * Brings the credit features, the visibility of borrowing and the split statement check together
 * as one yes or no per product, with a joint query state for the last two.
 */
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useCreditFeatures } from '#/domain/credit/account/creditAccountHooks';
import { useIsBorrowedVisible } from '#/domain/credit/account/useIsBorrowedVisible';
import { getSplitStatementEligibilityDetails } from '#/domain/loans/splitStatement/getSplitStatementEligibilityDetails';
import { useCheckSplitStatementEligibilityQuery } from '#/domain/loans/splitStatement/splitStatement.generated';

/** Which loans on the credit line the customer is offered at all. */
export function useLoanProductsEligibility() {
  // Balance transfer counts as not offered while the features leave it undefined.
  const { balanceTransfer = false } = useCreditFeatures();
  const { isCashLoanVisible, isSplitPurchaseVisible, ...whitelisting } = useIsBorrowedVisible();
  // The mapper passes the answer through whole, since getSplitStatementEligibilityDetails reads it
  // below.
  const statement = useQueryState(useCheckSplitStatementEligibilityQuery(), (answer) => answer);
  return {
    balanceTransfer,
    cashLoan: isCashLoanVisible,
    splitPurchase: isSplitPurchaseVisible,
    splitStatement: getSplitStatementEligibilityDetails(statement.data).isEligibleForSplitStatement,
    ...combineQueries(whitelisting, statement),
  };
}
