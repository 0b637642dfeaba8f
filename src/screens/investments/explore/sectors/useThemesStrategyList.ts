/*
 * Supplies themed ETF rows for one exchange country, with query status and a handler that opens
 * the search filtered to the pressed theme. Unlike the sector query, this one is sent no order, so
 * the rows are sorted here after they have been mapped.
 */
import type { InvestmentEtfThemesStrategy, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useThemesStrategiesPerformanceOverviewQuery } from '../explore.generated';
import { getEtfThemesStrategiesTranslation } from '../exploreTranslations';
import { InvestmentSearchStockType } from '../searchStockType';

type ThemeListEntry = {
  title: string;
  themesStrategy: InvestmentEtfThemesStrategy;
  percentageChange?: number;
};

/** A market's themes and strategies, the one that has gained most today first. */
export function useThemesStrategyList(exchangeCountryCode: InvestmentExchangeCountryCode) {
  const t = useTranslation();
  const query = useThemesStrategiesPerformanceOverviewQuery({ variables: { input: { exchangeCountryCode } } });
  const { refetch, isLoading } = useQueryState(query, (data) => data);

  // Sorting in place is fine because map has already made a new array, so the query's own data is
  // not reordered. A missing change counts as 0 in the comparison: 1.2, undefined and -0.5 end up
  // in that order, with the undefined entry above the loser. Its percentageChange itself stays
  // undefined.
  const listData = (query.data?.investmentThemesStrategiesPerformanceOverview.themesStrategies ?? [])
    .map(
      ({ themesStrategy, performanceOverview }): ThemeListEntry => ({
        title: getEtfThemesStrategiesTranslation(themesStrategy, t),
        themesStrategy,
        percentageChange: performanceOverview.period1Day?.inPercentage,
      }),
    )
    .sort((a, b) => (b.percentageChange ?? 0) - (a.percentageChange ?? 0));

  // The stock type is Etf here, since these themes are filters on funds and not on single stocks.
  const navigateToThemesStrategy = ({ themesStrategy }: ThemeListEntry) =>
    NavigationService.navigateWithParams(Routes.InvestmentsSearchResults, {
      exchangeCountryCode,
      stockType: InvestmentSearchStockType.Etf,
      themesStrategies: [themesStrategy],
    });

  return { listData, error: query.error, loading: isLoading, refetch, navigateToThemesStrategy };
}
