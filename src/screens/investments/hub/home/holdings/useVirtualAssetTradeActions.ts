import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

/** The asset's own page checks what the customer may do before an order begins. */
export function useVirtualAssetTradeActions() {
  const openAsset = (ric: string) => NavigationService.navigateWithParams(Routes.InvestmentsVADetailsScreen, { ric });
  return {
    isTradeDisabled: false,
    onPressBuy: openAsset,
    onPressSell: openAsset,
    isItemBuyLoading: () => false,
    isItemSellLoading: () => false,
  };
}
