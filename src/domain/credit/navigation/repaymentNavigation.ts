import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import type { CreditRepaymentHomeTab } from '../repayment/CreditRepaymentHomeTab';

export function navigateToCreditRepayment(params?: ParamsOf<'CreditRepayment'>) {
  NavigationService.navigateWithParams(Routes.CreditRepayment, params);
}

export function navigateToCreditRepaymentHome(tab?: CreditRepaymentHomeTab) {
  NavigationService.navigateWithParams(Routes.CreditRepaymentHome, { tab });
}

/** Into the main account, unless another is named. */
export function navigateToFundsPull(amount: number, toAccount?: { id: string }) {
  const wanted = { key: 'amount', value: amount } as const;
  const syncData = toAccount ? [{ key: 'toAccount', value: toAccount } as const, wanted] : [wanted];
  NavigationService.navigateWithParams(Routes.PullFundsFlow, { syncData });
}
