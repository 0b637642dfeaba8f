/*
 * Joins the ranking's parts on one screen. The route names the market and perhaps a sector and a
 * measure; the selected measure drives the stock query, while the sector's performance is read
 * separately and shown in the list's header. Either load can hold the list in its loading state.
 */
import '../texts';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { InvestmentTopStocksRankType } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FilterGroup, useFilterGroup } from './FilterGroup';
import { InvestmentStockListDeprecated } from './InvestmentStockListDeprecated';
import { SectorPerformanceModule } from './SectorPerformanceModule';
import { useIndustrySectorPerformance } from './useIndustrySectorPerformance';
import { useIndustrySectorFilterOptions, useStockList } from './useStockList';

/** A market's first stocks by one measure, or all stocks of one of its sectors. */
export function InvestmentsStockListScreen({ route }: ScreenProps<'InvestmentsStockList'>) {
  const t = useTranslation();
  const { exchangeCountryCode, industrySector, rankType = InvestmentTopStocksRankType.PercentageGain } = route.params;
  // The route's measure is just the starting selection. From then on the chips decide, and each
  // new choice gives `useStockList` another argument and so another request.
  const measures = useFilterGroup(useIndustrySectorFilterOptions(), rankType);
  // `isLoading` is split off because it is combined with the wait for the header below; `status`
  // keeps `hasError` and `refetch` for the list.
  const { data, isLoading, ...status } = useStockList(exchangeCountryCode, measures.selectedOption, industrySector);
  const { isLoading: isPerformanceLoading, ...performance } = useIndustrySectorPerformance(
    exchangeCountryCode,
    industrySector,
  );
  // It stands above the stocks, and would push them away from a finger.
  const isWaitingForHeader = useBriefWait(isPerformanceLoading);

  // Without a sector name the title falls back to the market's own, whose text key ends in the
  // country code.
  return (
    <GroundPage title={performance.industry || t(`investments.explore.ranking.title.${exchangeCountryCode}`)}>
      <InvestmentStockListDeprecated
        {...status}
        isLoading={isLoading || isWaitingForHeader}
        stocks={data}
        header={
          <>
            <FilterGroup {...measures} />
            <SectorPerformanceModule {...performance} />
          </>
        }
      />
    </GroundPage>
  );
}
