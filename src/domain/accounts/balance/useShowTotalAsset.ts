/*
 * Tells whether total assets are switched on, and whether their tooltip should show, which also
 * needs the investment balances to be there.
 */
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { useIsTotalAssetEnabled } from './useIsTotalAssetEnabled';

export function useShowTotalAsset() {
  const isKivPlusTotalAssetEnabled = useIsTotalAssetEnabled();
  const { data } = useInvestmentBalances();
  return { isKivPlusTotalAssetEnabled, shouldShowTotalAssetTooltip: isKivPlusTotalAssetEnabled && Boolean(data) };
}
