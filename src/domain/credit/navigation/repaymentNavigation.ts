import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import type { AppDispatch } from '#/core/state/types';
import { setPaymentAmount, setPaymentWhen } from '../creditSlice';
import type { CreditRepaymentHomeTab } from '../repayment/CreditRepaymentHomeTab';

export function navigateToCreditRepayment(params?: ParamsOf<'CreditRepayment'>, dispatch?: AppDispatch) {
  dispatch?.(setPaymentAmount(undefined));
  dispatch?.(setPaymentWhen(undefined));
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
