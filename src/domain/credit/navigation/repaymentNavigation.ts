import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import type { CreditRepaymentHomeTab } from '../repayment/CreditRepaymentHomeTab';

export function navigateToCreditRepayment(params?: ParamsOf<'CreditRepayment'>) {
  NavigationService.navigateWithParams(Routes.CreditRepayment, params);
}

export function navigateToCreditRepaymentHome(tab?: CreditRepaymentHomeTab) {
  NavigationService.navigateWithParams(Routes.CreditRepaymentHome, { tab });
}

export function navigateToFundsPull(amount: number, toAccount: { id: string }) {
  NavigationService.navigateWithParams(Routes.PullFundsFlow, {
    syncData: [
      { key: 'toAccount', value: toAccount },
      { key: 'amount', value: amount },
    ],
  });
}
