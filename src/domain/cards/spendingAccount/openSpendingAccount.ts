import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

export function openSpendingAccount(isCredit: boolean): void {
  NavigationService.navigateWithParams(isCredit ? Routes.CreditAccountHomeV2 : Routes.MainAccountDetail);
}
