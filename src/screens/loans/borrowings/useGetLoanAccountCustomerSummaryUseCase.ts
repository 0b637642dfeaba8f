/*
 * Gathers the monthly repayment for card loans and for personal loans from separate queries, and
 * merges their states with that of the credit account into one.
 */
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { usePersonalLoanCustomerBalanceSummaryQuery } from '../personal/common/accounts/accounts.generated';
import { useAggregateCustomersActiveAndPendingLoansQuery } from './loanLists.generated';

export function useGetLoanAccountCustomerSummaryUseCase() {
  const { creditAccount, ...account } = useCreditAccount();
  // It starts by itself when a refetch finds a new credit account.
  const onCard = useQueryState(
    useAggregateCustomersActiveAndPendingLoansQuery({ skip: !creditAccount }),
    ({ customer }) => customer.loansOverview.totalInstallmentAmount,
  );

  const personal = useQueryState(
    usePersonalLoanCustomerBalanceSummaryQuery(),
    (answer) => answer.personalLoanCustomerBalanceSummary?.totalInstallmentAmount?.amount,
  );

  // Missing amounts become 0, so a zero may also mean that an answer is still loading, failed or
  // was skipped. Check the combined state before showing it.
  return {
    ...combineQueries(account, onCard, personal),
    data: { monthlyRepayment: { loanOnCard: onCard.data ?? 0, personalLoan: personal.data ?? 0 } },
  };
}
