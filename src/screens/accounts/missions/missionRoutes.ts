import type { RewardDefinitionId } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ActionModuleKey, openProduct } from '../payroll/payrollActions';

export const MISSION_KINDS = {
  PAYROLL_GEN_KIV: 'payroll',
  PAYROLL_KIV_PLUS: 'payroll',
  INVEST: 'invest',
  INVEST_KIV_PLUS: 'invest',
  FX: 'fx',
  FX_KIV_PLUS: 'fx',
  NEW_FUND: 'newFund',
  NEW_FUND_KIV_PLUS: 'newFund',
} as const satisfies Record<RewardDefinitionId, string>;

export function getOnPress(
  id: RewardDefinitionId,
  isFxHubRevampEnabled: boolean,
  drawer?: Visibility,
): (() => void) | undefined {
  switch (MISSION_KINDS[id]) {
    case 'payroll':
      return () => NavigationService.navigateWithParams(Routes.PayrollCvpPromoScreen);
    case 'invest':
      return () => openProduct(ActionModuleKey.Investment);
    case 'fx':
      return () =>
        NavigationService.navigateWithParams(
          isFxHubRevampEnabled ? Routes.ForeignExchangeHubV2 : Routes.ForeignExchangeHub,
        );
    case 'newFund':
      return drawer?.show;
    default:
      return undefined;
  }
}
