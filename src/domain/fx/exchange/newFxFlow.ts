import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { ForeignExchangeInputExchangeType } from './ForeignExchangeInputExchangeType';

export function navigateToNewFxFlowDefault() {
  NavigationService.navigateWithParams(Routes.ForeignExchangeStack, { screen: 'ForeignExchangeInputs' });
}

export function navigateToTargetPrice() {
  NavigationService.navigateWithParams(Routes.ForeignExchangeStack, {
    screen: 'ForeignExchangeInputs',
    params: { exchangeType: ForeignExchangeInputExchangeType.TARGET_PRICE },
  });
}
