/*
 * Decides where a press on a mission leads. It returns a handler instead of navigating itself, so
 * a caller can tell from undefined that there is nothing to press.
 */
import type { RewardDefinitionId } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ActionModuleKey, onExploreButtonPress } from '../payroll/payrollActions';
import { MISSION_KINDS } from './missionKinds';

export function getOnPress(
  id: RewardDefinitionId,
  isFxHubRevampEnabled: boolean,
  drawer?: Visibility,
): (() => void) | undefined {
  switch (MISSION_KINDS[id]) {
    case 'payroll':
      return () => NavigationService.navigateWithParams(Routes.PayrollCvpPromoScreen);
    case 'invest':
      return () => onExploreButtonPress(ActionModuleKey.Investment);
    case 'fx':
      return () =>
        NavigationService.navigateWithParams(
          isFxHubRevampEnabled ? Routes.ForeignExchangeHubV2 : Routes.ForeignExchangeHub,
        );
    // Opens the explanation rather than a screen. Without a drawer the result is undefined.
    case 'newFund':
      return drawer?.show;
    // Reached at run time if an id has no entry in MISSION_KINDS.
    default:
      return undefined;
  }
}
