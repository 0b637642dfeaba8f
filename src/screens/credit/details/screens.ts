import { CloseCreditAccountFlow } from '../closure/CloseCreditAccountFlow';
import { CreditAccountDetailScreen } from './CreditAccountDetailScreen';
import { RepaymentCalculatorScreen } from './RepaymentCalculatorScreen';
import { TransferPositiveBalanceFlow } from '../closure/TransferPositiveBalanceFlow';

export const screens = {
  CreditAccountDetails: CreditAccountDetailScreen,
  RepaymentCalculator: RepaymentCalculatorScreen,
  TransferPositiveBalanceFlow,
  CloseCreditAccountFlow,
};
