import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import { useInvestmentBalances } from '#/screens/investments/account/useInvestmentBalances';
import { useGetCustomerInvestmentAccountQuery } from '#/store/investments/investmentAccount.generated';

export function useInvestmentAccountModule() {
  const account = useGetCustomerInvestmentAccountQuery();
  const balances = useInvestmentBalances();
  const isActive = account.data?.customer.investmentAccount?.status === InvestmentAccountStatus.Active;
  const isUnknown = !account.data && Boolean(account.error);

  return {
    // A failed look-up must not pass for "no such account": the card stays, and says that it failed.
    isInvestmentAccountActive: isActive || isUnknown,
    investmentBalance: balances.data?.investmentBalance,
    isLoading: account.loading || balances.loading,
    hasError: isUnknown || Boolean(balances.error),
    refetch: () => Promise.all([account.refetch(), balances.refetch()]),
  };
}
