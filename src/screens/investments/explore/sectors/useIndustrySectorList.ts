/*
 * Supplies a sector list screen with titled rows, query status and a press handler for one
 * exchange country. The query result is mapped to entries, and a pressed entry's industry goes
 * back into the search route as a filter. Sorting is left to the server, so the rows keep the
 * order in which they arrive.
 */
import {
  type InvestmentExchangeCountryCode,
  type InvestmentIndustrySector,
  InvestmentIndustrySectorsPerformanceOverviewOrderBy,
} from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useIndustrySectorGroupTranslation } from '../../common/labels/useIndustrySectorGroupTranslation';
import { useGetPopularSectorsQuery } from '../explore.generated';
import { InvestmentSearchStockType } from '../searchStockType';

type SectorListEntry = { title: string; industry: InvestmentIndustrySector; percentageChange?: number };

/** A market's sectors, in the bank's order: the one that has gained most today comes first. */
export function useIndustrySectorList(exchangeCountryCode: InvestmentExchangeCountryCode) {
  const getSectorName = useIndustrySectorGroupTranslation();
  // The requested order and the period1Day figure shown below belong together; changing one alone
  // would make the rows look unsorted.
  const query = useGetPopularSectorsQuery({
    variables: {
      input: {
        exchangeCountryCode,
        orderBy: InvestmentIndustrySectorsPerformanceOverviewOrderBy.PercentageGain1d,
      },
    },
  });
  const { refetch, isLoading } = useQueryState(query, (data) => data);

  // Before data arrives the list is an empty array, not undefined. A sector without a one-day
  // period stays in the list with percentageChange undefined.
  const listData = (query.data?.industrySectorsPerformanceOverview.industrySectors ?? []).map(
    ({ industrySector, performanceOverview }): SectorListEntry => ({
      title: getSectorName('industrySector', industrySector),
      industry: industrySector,
      percentageChange: performanceOverview.period1Day?.inPercentage,
    }),
  );

  // The search expects a list of sectors, so the single industry is wrapped in an array.
  const navigateToIndustrySector = ({ industry }: SectorListEntry) =>
    NavigationService.navigateWithParams(Routes.InvestmentsSearchResults, {
      exchangeCountryCode,
      stockType: InvestmentSearchStockType.Stock,
      industrySectors: [industry],
    });

  return { listData, error: query.error, loading: isLoading, refetch, navigateToIndustrySector };
}
