/*
 * Fetches sectors in the requested order and flattens each into the props that a sector card
 * takes. The status fields from useQueryState pass through beside the list, so callers can spread
 * the whole result into a component.
 */
import {
  type InvestmentExchangeCountryCode,
  InvestmentIndustrySectorsPerformanceOverviewOrderBy as OrderBy,
} from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetPopularSectorsQuery } from '../explore.generated';

/** The sectors by their gain of a day or a week, with the change of that time and their leading stocks. */
export function usePopularSectors(exchangeCountryCode: InvestmentExchangeCountryCode, orderBy: OrderBy) {
  const { data, ...status } = useQueryState(
    useGetPopularSectorsQuery({ variables: { input: { exchangeCountryCode, orderBy } } }),
    ({ industrySectorsPerformanceOverview }) => industrySectorsPerformanceOverview.industrySectors,
  );
  // Keeps the shown change in step with the sorting: PercentageGain1w reads period1Week, while any
  // other order falls back to period1Day.
  const period = orderBy === OrderBy.PercentageGain1w ? 'period1Week' : 'period1Day';

  const sectors = (data ?? []).map(({ industrySector, performanceOverview, topStock }) => ({
    sectorCode: industrySector,
    percentageChange: performanceOverview[period]?.inPercentage,
    topStockRic: topStock?.ric,
    topStockTicker: topStock?.ticker,
    topStockRicPercentageChange: topStock?.percentageChange ?? undefined,
  }));
  return { sectors, ...status };
}
