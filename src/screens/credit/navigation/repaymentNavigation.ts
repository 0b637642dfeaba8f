import { type AppDispatch } from '#/core/state/types';
import { CreditRepaymentHomeTab } from '../repayment/home/CreditRepaymentHomeTab';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { setPaymentAmount } from '#/store/credit/creditSlice';
import { setPaymentWhen } from '#/store/credit/creditSlice';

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
