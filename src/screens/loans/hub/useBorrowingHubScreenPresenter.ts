/*
 * Works out whether the hub has anything to show, and names the credit account's creation as the
 * destination when it has not. The personal loan accounts are fetched once the credit account is
 * known to be absent, and four sources share one loading and error state.
 */
import { combineQueries } from '#/core/graphql/useQueryState';
import { Routes } from '#/core/navigation/routes';
import { useOpenPersonalLoanApplications } from '../borrowings/useOpenPersonalLoanApplications';
import { useGetCreditAccountUseCase, usePersonalLoanAccountsUseCase } from './accountUseCases';
import { usePersonalLoanEligibilityUseCase } from './usePersonalLoanEligibilityUseCase';

export function useBorrowingHubScreenPresenter() {
  const { eligibility, ...products } = usePersonalLoanEligibilityUseCase();
  const credit = useGetCreditAccountUseCase();
  // Loading and failure count as not knowing, so they neither start the accounts query nor mark
  // the hub as empty.
  const lacksCreditAccount = !credit.isLoading && !credit.hasError && !credit.data.hasCreditAccount;
  const accounts = usePersonalLoanAccountsUseCase({ enabled: lacksCreditAccount });
  const { applications, ...applied } = useOpenPersonalLoanApplications();

  const { isLoading, hasError, refetch } = combineQueries(products, credit, accounts, applied);
  const hasProducts = eligibility.balanceConsolidation.isEnabled || eligibility.instalmentLoan.isEnabled;
  const hasPersonalLoan = accounts.data.personalLoanAccounts.length > 0 || applications.length > 0;
  const isEmpty = lacksCreditAccount && !hasProducts && !hasPersonalLoan;

  // The destination waits until the sources have answered without an error, since an early guess
  // could send away a customer who has loans.
  return {
    isLoading,
    hasError,
    refetch,
    autoRedirectDestination: !isLoading && !hasError && isEmpty ? Routes.CreditAccountCreationHome : undefined,
  };
}
