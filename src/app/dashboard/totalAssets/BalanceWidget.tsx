/*
 * Reads the dashboard's theme and the home balance figures and passes both to TotalAssets, which
 * does all the drawing.
 */
import { useDashboardTheme } from '#/app/dashboard/home/useDashboardTheme';
import { useHomeBalance } from '#/app/dashboard/home/useHomeBalance';
import { TotalAssets } from './TotalAssets';

export function BalanceWidget() {
  const theme = useDashboardTheme();
  const { isLoading, balance, assets } = useHomeBalance();
  return <TotalAssets theme={theme} isLoading={isLoading} balance={balance} assets={assets} />;
}
