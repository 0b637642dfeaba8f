import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { usePersonalLoanCustomerBalanceSummaryQuery } from '#/screens/loans/personal/common/accounts/accounts.generated';
import { useCreditAccount } from '../account/useCreditAccount';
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

  return {
    ...combineQueries(account, onCard, personal),
    data: { monthlyRepayment: { loanOnCard: onCard.data ?? 0, personalLoan: personal.data ?? 0 } },
  };
}
