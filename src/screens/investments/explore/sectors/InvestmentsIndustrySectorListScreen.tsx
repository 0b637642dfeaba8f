/*
 * Connects the sectors of the route's market to PerformanceList, which does all the drawing.
 */
import '../texts';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PerformanceList } from './PerformanceList';
import { useIndustrySectorList } from './useIndustrySectorList';

export function InvestmentsIndustrySectorListScreen({ route }: ScreenProps<'InvestmentsIndustrySectorList'>) {
  const t = useTranslation();
  const { exchangeCountryCode } = route.params;
  // The hook supplies both the entries and the handler for a press, so the entry that
  // PerformanceList returns has the shape the handler expects.
  const { listData, error, loading, refetch, navigateToIndustrySector } = useIndustrySectorList(exchangeCountryCode);

  return (
    <PerformanceList
      title={t(`investments.explore.sectors.title.${exchangeCountryCode}`)}
      entries={listData}
      isLoading={loading}
      hasError={Boolean(error)}
      refetch={refetch}
      onPress={navigateToIndustrySector}
    />
  );
}
