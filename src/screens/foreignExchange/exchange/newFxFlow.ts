/*
 * Opens the exchange form from elsewhere, by navigating to its stack or by putting that stack in
 * place of the current screen.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

export function navigateToNewFxFlowDefault() {
  NavigationService.navigateWithParams(Routes.ForeignExchangeStack, { screen: 'ForeignExchangeInputs' });
}

export function replaceWithNewFxFlowDefault() {
  NavigationService.replace(Routes.ForeignExchangeStack, { screen: 'ForeignExchangeInputs' });
}
