/*
 * Loads the stocks of a ranking through one of two lazy queries: a sector's stocks if a sector is
 * given, otherwise the market's top stocks. An effect starts the request when market, measure,
 * sector or language changes, and the returned data, error and refetch come from the query that
 * fits the current arguments.
 */
import { useEffect } from 'react';
import {
  type InvestmentExchangeCountryCode,
  type InvestmentIndustrySector,
  InvestmentIndustryStocksOrderBy,
  InvestmentTopStocksRankType,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useInvestmentLocale } from '#/domain/investments/instruments/markets';
import { useGetIndustryStocksLazyQuery, useGetTopRankedStocksLazyQuery } from '../explore.generated';
import '../texts';

/**
 * Applies to the market ranking; the sector request carries no limit.
 */
const TOP_STOCKS_LIMIT = 20;

export function getIndustryStocksOrderBy(
  rankType: InvestmentTopStocksRankType | undefined,
): InvestmentIndustryStocksOrderBy {
  // The two queries name their orders differently, so the measure is translated. PercentageLoss
  // becomes PercentageLoss1d; undefined, or a measure without a line here, ends as
  // PercentageGain1d.
  if (rankType === InvestmentTopStocksRankType.PercentageLoss) return InvestmentIndustryStocksOrderBy.PercentageLoss1d;
  if (rankType === InvestmentTopStocksRankType.TopVolume) return InvestmentIndustryStocksOrderBy.TopVolume1d;
  if (rankType === InvestmentTopStocksRankType.TopTurnover) return InvestmentIndustryStocksOrderBy.TopTurnover1d;
  return InvestmentIndustryStocksOrderBy.PercentageGain1d;
}

/** The measures by which a market, or one sector of it, is ranked. */
export function useIndustrySectorFilterOptions() {
  const t = useTranslation();
  // The chips follow the enum's own order. A new enum value appears here by itself, and needs a
  // text under its key and a line in `getIndustryStocksOrderBy`.
  return Object.values(InvestmentTopStocksRankType).map((value) => ({
    value,
    label: t(`investments.explore.rankType.${value}`),
  }));
}

/** The first stocks of a market by a measure, or all of a sector. */
export function useStockList(
  exchangeCountryCode: InvestmentExchangeCountryCode,
  rankType?: InvestmentTopStocksRankType,
  industrySector?: InvestmentIndustrySector,
) {
  const lang = useInvestmentLocale();
  const [getIndustryStocks, industry] = useGetIndustryStocksLazyQuery();
  const [getTopRankedStocks, top] = useGetTopRankedStocksLazyQuery();

  const read = () =>
    industrySector
      ? getIndustryStocks({
          variables: {
            input: { exchangeCountryCode, lang, industrySector, orderBy: getIndustryStocksOrderBy(rankType) },
          },
        })
      : getTopRankedStocks({
          variables: { input: { exchangeCountryCode, lang, limit: TOP_STOCKS_LIMIT, rankType } },
        });

  // biome-ignore lint/correctness/useExhaustiveDependencies: one request for each choice
  useEffect(() => {
    // A rejected promise is dropped because `chosen.error` is what reports a failure; uncaught, it
    // would surface as an unhandled rejection.
    read().catch(() => undefined);
  }, [exchangeCountryCode, rankType, industrySector, lang]);

  // Must use the same test as `read`, or the state returned would belong to the query that was not
  // asked.
  const chosen = industrySector ? industry : top;
  return {
    isLoading: industry.loading || top.loading,
    data: industrySector ? industry.data?.industryStocks.stocks : top.data?.topRankedStocks.stocks,
    hasError: Boolean(chosen.error),
    // Repeats the chosen query and discards its result; the new rows arrive through `data`.
    refetch: async () => void (await chosen.refetch()),
  };
}
