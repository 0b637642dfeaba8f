/*
 * Turns a market's themes into entries for a treemap. Each theme is reduced to its one-day change,
 * the list is ordered by the size of that change and cut short, and each entry left gets its area
 * from its place and its colour from its change. The areas therefore show rank, not how large a
 * move was. Without data the entries are undefined, and the query's status is passed on beside
 * them.
 */
import type { InvestmentEtfThemesStrategy, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { useThemesStrategiesPerformanceOverviewQuery } from '../explore.generated';
import { getEtfThemesStrategiesTranslation } from '../exploreTranslations';
import { getRectColor, getRectColorOpacity } from './rectColors';
import type { InvestmentTreemapEntry } from './TreemapRectContent';

/**
 * Goes with the length of FIXED_TREEMAP_SIZE_VALUES: an entry beyond that list would get a size of
 * 0.
 */
export const TREEMAP_DATA_COUNT = 5;
/** In percent of the area: two quarters and three sixths. */
export const FIXED_TREEMAP_SIZE_VALUES = [25, 25, 50 / 3, 50 / 3, 50 / 3];

export type ThemeTreemapEntry = InvestmentTreemapEntry & { themesStrategy: InvestmentEtfThemesStrategy };

/** The themes of a market that have moved furthest today, whichever way. */
export function useThemesStrategiesTreemap(exchangeCountryCode: InvestmentExchangeCountryCode) {
  const t = useTranslation();
  const { data, ...status } = useQueryState(
    useThemesStrategiesPerformanceOverviewQuery({ variables: { input: { exchangeCountryCode } } }),
    (overview) => overview.investmentThemesStrategiesPerformanceOverview.themesStrategies,
  );

  // The first map makes a new array, so the sort, which works in place, leaves the query's list as
  // it was. A missing change counts as 0: changes of 2.4, null and -3.1 come out as -3.1, 2.4,
  // null.
  const treemapData = data
    ?.map(({ themesStrategy, performanceOverview }) => ({
      themesStrategy,
      change: performanceOverview.period1Day?.inPercentage ?? null,
    }))
    .sort((a, b) => Math.abs(b.change ?? 0) - Math.abs(a.change ?? 0))
    .slice(0, TREEMAP_DATA_COUNT)
    .map(({ themesStrategy, change }, index): ThemeTreemapEntry => {
      const title = getEtfThemesStrategiesTranslation(themesStrategy, t);
      return {
        themesStrategy,
        title,
        label: title,
        percentageChange: change,
        size: FIXED_TREEMAP_SIZE_VALUES[index] ?? 0,
        colorProps: { color: getRectColor(change), opacity: getRectColorOpacity(change) },
      };
    });

  return { treemapData, ...status };
}
