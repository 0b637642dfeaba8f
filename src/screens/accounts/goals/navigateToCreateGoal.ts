/*
 * Opens goal creation with the given flow type through the navigation service, so callers need no
 * hook.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { CreateSavingSubAccountFlowType } from './CreateSavingSubAccountFlowType';

export function navigateToCreateGoal(flowType: CreateSavingSubAccountFlowType) {
  NavigationService.navigateWithParams(Routes.CreateSubAccount, { flowType });
}
