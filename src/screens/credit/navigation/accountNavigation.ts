import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

export const navigateToCreditHomeV2 = () => NavigationService.navigateWithParams(Routes.CreditAccountHomeV2);

export const navigateToCreditAccountDetails = () => NavigationService.navigateWithParams(Routes.CreditAccountDetails);

export const navigateToCreditAccountCreationScreen = () =>
  NavigationService.navigateWithParams(Routes.CreditAccountCreationHome);

export function navigateToAccountDetails() {
  navigateToCreditAccountDetails();
  Logger.addBreadcrumb({
    category: 'LENDING',
    message: 'Navigate to Credit Details',
    data: { action: 'Start', sourceScreen: Routes.CreditAccountHome, destinationScreen: Routes.CreditAccountDetails },
  });
}
