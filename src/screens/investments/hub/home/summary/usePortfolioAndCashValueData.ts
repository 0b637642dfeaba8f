import { useQueryState } from '#/core/graphql/useQueryState';
import { type PortfolioSummaryQuery, usePortfolioSummaryQuery } from '#/domain/investments/portfolio.generated';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { getInvestmentCashBalanceData } from './getInvestmentCashBalanceData';

type Summary = Partial<NonNullable<PortfolioSummaryQuery['portfolioSummary']>>;

/** A figure that the bank leaves out is 0, never an error. */
const getPortfolioFigures = (summary: { [Field in keyof Summary]?: Summary[Field] | null }) => ({
  displayCurrency: summary.displayCurrency ?? undefined,
  totalValue: summary.totalHoldingsValue ?? 0,
  unrealizedPnl: summary.unrealizedPnl ?? 0,
  unrealizedPnlPercentage: summary.unrealizedPnlPercentage ?? 0,
  realizedPnl: summary.realizedPnl ?? 0,
  realizedPnlPercentage: summary.realizedPnlPercentage ?? 0,
  totalPnl: summary.totalPnl ?? 0,
  totalPnlPercentage: summary.totalPnlPercentage ?? 0,
});

export type PortfolioFigures = ReturnType<typeof getPortfolioFigures>;

/** What the holdings are worth, and the cash beside them. Each half loads, fails and tries again by itself. */
export function usePortfolioAndCashValueData(skip = false) {
  const cash = useInvestmentBalances({ fetchPolicy: 'cache-and-network', skip });
  const portfolio = useQueryState(
    usePortfolioSummaryQuery({ fetchPolicy: 'cache-and-network', skip }),
    (data) => data.portfolioSummary,
  );
  return {
    portfolioDataProps: portfolio.data ? getPortfolioFigures(portfolio.data) : null,
    isPortfolioDataLoading: portfolio.isLoading,
    hasPortfolioDataError: portfolio.hasError,
    refetchPortfolioData: portfolio.refetch,
    // After a transfer, the balance from before it must not show again.
    cashValueDataProps:
      cash.data && !cash.isLoading
        ? { ...getInvestmentCashBalanceData(cash.data), tmAccountId: cash.data.investmentBalance?.tmAccountId }
        : null,
    isCashValueDataLoading: cash.isLoading,
    hasCashValueDataError: cash.hasError,
    refetchCashValueData: cash.refetch,
  };
}
