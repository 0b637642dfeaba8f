import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { TierType } from './TierType';

export const navigateToTieredFoundingMerchantScreen = (tierType: TierType) =>
  NavigationService.navigateWithParams(Routes.TieredFoundingMerchant, { tierType });
