import { CreditPaymentFlowScreen, CreditRepaymentScreen } from './CreditRepaymentScreen';
import { CreditRepaymentHomeScreen } from './home/CreditRepaymentHomeScreen';
import { CreditRecurringRepaymentScreen } from './rules/CreditRecurringRepaymentScreen';
import { CreditRulesScreen } from './rules/CreditRulesScreen';

export const screens = {
  CreditRepaymentHome: CreditRepaymentHomeScreen,
  CreditRepayment: CreditRepaymentScreen,
  CreditPaymentFlow: CreditPaymentFlowScreen,
  CreditRecurringRepayment: CreditRecurringRepaymentScreen,
  CreditRules: CreditRulesScreen,
};
