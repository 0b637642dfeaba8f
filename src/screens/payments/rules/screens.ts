import { EditPaymentScreen } from './EditPaymentScreen';
import { PaymentRulesScreen } from './PaymentRulesScreen';

export const screens = { PaymentRules: PaymentRulesScreen, EditPaymentScreen };
