/*
 * Reads the day's performance of a market's sectors and picks out the one asked for, together with
 * its translated name.
 */
import {
  type InvestmentExchangeCountryCode,
  type InvestmentIndustrySector,
  InvestmentIndustrySectorsPerformanceOverviewOrderBy,
} from '#/core/graphql/schema.generated';
import { useIndustrySectorGroupTranslation } from '../../common/labels/useIndustrySectorGroupTranslation';
import { useGetPopularSectorsQuery } from '../explore.generated';

export function useIndustrySectorPerformance(
  exchangeCountryCode: InvestmentExchangeCountryCode,
  industrySector?: InvestmentIndustrySector,
) {
  const getSectorName = useIndustrySectorGroupTranslation();
  // The sector is not among the variables: the request is for the market, and the match is found
  // in its answer.
  const { data, loading } = useGetPopularSectorsQuery({
    variables: {
      input: { exchangeCountryCode, orderBy: InvestmentIndustrySectorsPerformanceOverviewOrderBy.Industry },
    },
  });
  const sector = data?.industrySectorsPerformanceOverview.industrySectors.find(
    (one) => one.industrySector === industrySector,
  );
  // Without a sector this never reports loading, so a market-wide ranking need not wait for a
  // figure it does not show.
  return {
    isLoading: loading && industrySector !== undefined,
    percentageChange: sector?.performanceOverview.period1Day?.inPercentage,
    industry: getSectorName('industrySector', industrySector),
  };
}
