/*
 * Pairs the day and week orderings with translated titles, rebuilt on each render; the keys are
 * order values that usePopularSectors accepts.
 */
import '../texts';
import { InvestmentIndustrySectorsPerformanceOverviewOrderBy as OrderBy } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';

export function usePopularSectorsOrderingOptions() {
  const t = useTranslation();
  return [
    { key: OrderBy.PercentageGain1d, title: t('investments.explore.sectors.order.range1D') },
    { key: OrderBy.PercentageGain1w, title: t('investments.explore.sectors.order.range1W') },
  ];
}
