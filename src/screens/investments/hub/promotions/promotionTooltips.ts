/*
 * Builds the props of three promotion tooltips, each from a stored dismissal and a press that
 * opens the promoted screen.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import type { HubTooltipProps } from '../InvestmentsHubContext';
import { useOnceOnlyHint } from './useOnceOnlyHint';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    /**
     * Each tooltip has a key of its own, so closing one leaves the other two as they were.
     */
    INVESTMENTS_IPO_PROMOTION_DISMISSED: true;
    INVESTMENTS_ASSET_BASKET_PROMOTION_DISMISSED: true;
    INVESTMENTS_TRADING_SIGNAL_INTRO_DISMISSED: true;
  }
}

// Opening what a tooltip promotes leaves it standing: only its cross takes it away.

export const useIpoPromotionTooltip = (): HubTooltipProps => ({
  ...useOnceOnlyHint(AsyncStorageKeys.INVESTMENTS_IPO_PROMOTION_DISMISSED),
  onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsIpoHub),
});

export const useAssetBasketPromotionTooltip = (): HubTooltipProps => ({
  ...useOnceOnlyHint(AsyncStorageKeys.INVESTMENTS_ASSET_BASKET_PROMOTION_DISMISSED),
  onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsAssetBasketThemesList),
});

export function useTradingSignalIntroTooltip(): HubTooltipProps {
  // The hint gets a name here because its dismissal is used twice: by the tooltip itself and by
  // the splash screen.
  const hint = useOnceOnlyHint(AsyncStorageKeys.INVESTMENTS_TRADING_SIGNAL_INTRO_DISMISSED);
  return {
    ...hint,
    // The splash receives the same `onDismiss`, so calling it from there hides this tooltip and
    // stores that for later visits.
    onPress: () =>
      NavigationService.navigateWithParams(Routes.StockTradingSignalSplash, {
        startingSlide: 'INTRO',
        onDismiss: hint.onDismiss,
      }),
  };
}
