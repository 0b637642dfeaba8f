import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

export function navigateToCreditRepaymentAsReplace() {
  NavigationService.replace(Routes.CreditRepayment);
}
