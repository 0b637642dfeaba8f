import { Decimal } from 'decimal.js';
import { useLiveBalance } from '#/domain/accounts/data/useLiveBalance';
import { useGetCustomerInvestmentAccountQuery } from '#/domain/investments/investmentAccount.generated';
import { isActiveInvestmentAccountStatus } from '#/domain/investments/isActiveInvestmentAccountStatus';
import { useInvestmentPortfolioLatestValueQuery } from '#/domain/investments/portfolio.generated';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';

export function useInvestmentAccountModule() {
  const account = useGetCustomerInvestmentAccountQuery();
  const balances = useInvestmentBalances();
  const portfolio = useInvestmentPortfolioLatestValueQuery();
  const { orderedFromDeposits } = useLiveBalance();
  const isActive = isActiveInvestmentAccountStatus(account.data?.customer.investmentAccount?.status);
  const isUnknown = !account.data && Boolean(account.error);
  const values = portfolio.data?.investmentPortfolioLatestValue;

  return {
    // A failed look-up must not pass for "no such account": the card stays, and says that it failed.
    isInvestmentAccountActive: isActive || isUnknown,
    investmentBalance: balances.data?.investmentBalance,
    /** In Hong Kong dollars. They count towards the total, so the cards would not add up without them. */
    holdingsValue:
      values &&
      Decimal.sum(
        values.stock.totalHoldingsValue,
        values.singleFund.totalHoldingsValue,
        values.crypto.totalHoldingsValue,
      ).toNumber(),
    orderedFromDeposits,
    isLoading: account.loading || balances.loading || portfolio.loading,
    hasError: isUnknown || Boolean(balances.error) || Boolean(portfolio.error),
    refetch: () => Promise.all([account.refetch(), balances.refetch(), portfolio.refetch()]),
  };
}
