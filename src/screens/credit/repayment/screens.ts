import { CreditPaymentFlowScreen } from './CreditRepaymentScreen';
import { CreditRecurringRepaymentScreen } from './rules/CreditRecurringRepaymentScreen';
import { CreditRepaymentHomeScreen } from './home/CreditRepaymentHomeScreen';
import { CreditRepaymentScreen } from './CreditRepaymentScreen';
import { CreditRulesScreen } from './rules/CreditRulesScreen';

export const screens = {
  CreditRepaymentHome: CreditRepaymentHomeScreen,
  CreditRepayment: CreditRepaymentScreen,
  CreditPaymentFlow: CreditPaymentFlowScreen,
  CreditRecurringRepayment: CreditRecurringRepaymentScreen,
  CreditRules: CreditRulesScreen,
};
