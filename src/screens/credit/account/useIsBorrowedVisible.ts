/*
 * Decides which borrowing products the credit account page may show and how many loans the
 * customer has. The whitelist query and the pending closure flag settle visibility, while a second
 * query is made for the loan count.
 */
import { LoanDetailsResponseTypeEnum } from '#/core/graphql/schema.generated';
import { MINIMAL_PAGE_SIZE_TO_GET_NUMBER_OF_ACTIVE_LOANS } from '../lendingConstants';
import { useGetCustomerLoansCountQuery, useGetLocIsWhitelistedCustomerQuery } from './borrowing.generated';
import { useIsCreditAccountPendingClosure } from './creditAccountHooks';

export const LIST_CUSTOMER_LOAN_TYPES_V2 = Object.values(LoanDetailsResponseTypeEnum);

export function useIsBorrowedVisible() {
  const { data, loading } = useGetLocIsWhitelistedCustomerQuery();
  const { accountStatusPendingClosure } = useIsCreditAccountPendingClosure();
  const loans = useGetCustomerLoansCountQuery({
    variables: {
      input: { loanTypes: LIST_CUSTOMER_LOAN_TYPES_V2, pageSize: MINIMAL_PAGE_SIZE_TO_GET_NUMBER_OF_ACTIVE_LOANS },
    },
  });

  // isLoading follows the whitelist query alone, so the count can still be undefined once it turns
  // false. A pending closure hides cash loans but leaves split purchase as it was.
  return {
    customerLoansTotalCount: loans.data?.listCustomerLoans.totalCount,
    isCashLoanVisible: Boolean(data?.locWhitelistedCustomer.cash) && !accountStatusPendingClosure,
    isSplitPurchaseVisible: Boolean(data?.locWhitelistedCustomer.splitPurchase),
    isLoading: loading,
  };
}
