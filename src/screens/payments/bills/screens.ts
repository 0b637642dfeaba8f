import { BillPaymentFlowScreen } from './flow/BillPaymentFlowScreen';
import { BillPaymentRulesScreen } from './rules/BillPaymentRulesScreen';
import { EditBillPaymentScreen } from './rules/EditBillPaymentScreen';
import { AddBillPayeeScreen } from './saved/AddBillPayeeScreen';
import { BillPayeeDetailScreen } from './saved/BillPayeeDetailScreen';
import { EditBillPayeeScreen } from './saved/EditBillPayeeScreen';

export const screens = {
  BillPaymentFlow: BillPaymentFlowScreen,
  AddBillPayee: AddBillPayeeScreen,
  BillPayeeDetail: BillPayeeDetailScreen,
  EditBillPayee: EditBillPayeeScreen,
  BillPaymentRules: BillPaymentRulesScreen,
  EditBillPayment: EditBillPaymentScreen,
};
