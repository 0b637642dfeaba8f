/*
 * Connects the investment themes of the route's market to PerformanceList, in the same way as the
 * sectors have it.
 */
import '../texts';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PerformanceList } from './PerformanceList';
import { useThemesStrategyList } from './useThemesStrategyList';

export function InvestmentsThemesStrategyListScreen({ route }: ScreenProps<'InvestmentsThemesStrategyList'>) {
  const t = useTranslation();
  const { exchangeCountryCode } = route.params;
  // Entries and press handler come from one hook and must fit together, as the pressed entry is
  // handed back unchanged.
  const { listData, error, loading, refetch, navigateToThemesStrategy } = useThemesStrategyList(exchangeCountryCode);

  return (
    <PerformanceList
      title={t(`investments.explore.themes.title.${exchangeCountryCode}`)}
      entries={listData}
      isLoading={loading}
      hasError={Boolean(error)}
      refetch={refetch}
      onPress={navigateToThemesStrategy}
    />
  );
}
