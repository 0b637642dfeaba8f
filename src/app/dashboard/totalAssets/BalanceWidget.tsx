import { useDashboardTheme } from '#/app/dashboard/home/useDashboardTheme';
import { useLiveBalance } from '#/domain/accounts/data/useLiveBalance';
import { TotalAssets } from './TotalAssets';

export function BalanceWidget() {
  const theme = useDashboardTheme();
  const { isLoading, balance, assets } = useLiveBalance();
  return <TotalAssets theme={theme} isLoading={isLoading} balance={balance} assets={assets} />;
}
