import { combineQueries } from '#/core/graphql/useQueryState';
import { Routes } from '#/core/navigation/routes';
import { useGetCreditAccountUseCase, usePersonalLoanAccountsUseCase } from './accountUseCases';
import { usePersonalLoanEligibilityUseCase } from './usePersonalLoanEligibilityUseCase';

export function useBorrowingHubScreenPresenter() {
  const { eligibility, ...products } = usePersonalLoanEligibilityUseCase();
  const credit = useGetCreditAccountUseCase();
  const lacksCreditAccount = !credit.isLoading && !credit.hasError && !credit.data.hasCreditAccount;
  const accounts = usePersonalLoanAccountsUseCase({ enabled: lacksCreditAccount });

  const { isLoading, hasError, refetch } = combineQueries(products, credit, accounts);
  const hasProducts = eligibility.balanceConsolidation.isEnabled || eligibility.instalmentLoan.isEnabled;
  const isEmpty = lacksCreditAccount && !hasProducts && accounts.data.personalLoanAccounts.length === 0;

  return {
    isLoading,
    hasError,
    refetch,
    autoRedirectDestination: !isLoading && !hasError && isEmpty ? Routes.CreditAccountCreationHome : undefined,
  };
}
