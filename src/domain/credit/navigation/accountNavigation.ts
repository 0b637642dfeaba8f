import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';

export const navigateToCreditHomeV2 = () => NavigationService.navigateWithParams(Routes.CreditAccountHomeV2);

export const navigateToCreditAccountDetails = () => NavigationService.navigateWithParams(Routes.CreditAccountDetails);

export const navigateToCreditApplication = () => NavigationService.navigateWithParams(Routes.CreditApplication);

export const navigateToCreditLimitIncrease = () =>
  NavigationService.navigateWithParams(Routes.CreditLimitIncrease, { navAnimation: NavigationAnimation.FromBottom });

export function navigateToAccountDetails() {
  navigateToCreditAccountDetails();
  Logger.addBreadcrumb({
    category: 'LENDING',
    message: 'Navigate to Credit Details',
    data: { action: 'Start', sourceScreen: Routes.CreditAccountHome, destinationScreen: Routes.CreditAccountDetails },
  });
}

/** Its way back leads to where the customer came from. */
export const navigateToCreditAccountCreationScreen = () =>
  NavigationService.navigateWithParams(Routes.CreditAccountCreationHome, { onBack: NavigationService.goBack });
