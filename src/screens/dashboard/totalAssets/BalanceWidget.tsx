/*
 * Connects the live balance and the dashboard theme to TotalAssets, which does the drawing and
 * gets everything through props.
 */
import { useLiveBalance } from '#/screens/accounts/data/useLiveBalance';
import { useDashboardTheme } from '#/screens/dashboard/home/useDashboardTheme';
import { TotalAssets } from './TotalAssets';

export function BalanceWidget() {
  const theme = useDashboardTheme();
  const { isLoading, balance, assets } = useLiveBalance();
  return <TotalAssets theme={theme} isLoading={isLoading} balance={balance} assets={assets} />;
}
