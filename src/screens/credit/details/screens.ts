import { CloseCreditAccountFlow } from '../closure/CloseCreditAccountFlow';
import { TransferPositiveBalanceFlow } from '../closure/TransferPositiveBalanceFlow';
import { CreditAccountDetailScreen } from './CreditAccountDetailScreen';
import { RepaymentCalculatorScreen } from './RepaymentCalculatorScreen';

export const screens = {
  CreditAccountDetails: CreditAccountDetailScreen,
  RepaymentCalculator: RepaymentCalculatorScreen,
  TransferPositiveBalanceFlow,
  CloseCreditAccountFlow,
};
