/*
 * Tells whether the total asset view is enabled, and allows its tooltip only once investment
 * balances have arrived as well.
 */
import { useIsTotalAssetEnabled } from '#/screens/accounts/balance/useIsTotalAssetEnabled';
import { useInvestmentBalances } from '#/screens/investments/account/useInvestmentBalances';

export function useShowTotalAsset() {
  const isKivPlusTotalAssetEnabled = useIsTotalAssetEnabled();
  const { data } = useInvestmentBalances();
  return { isKivPlusTotalAssetEnabled, shouldShowTotalAssetTooltip: isKivPlusTotalAssetEnabled && Boolean(data) };
}
