import { billRulesOf } from '../../../bank/bills/billRules.ts';
import { savedBillsOf } from '../../../bank/bills/savedBills.ts';
import { directDebitsOf } from '../../../bank/payments/rules/directDebits.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const savedBill = ({ bank, customerId }: Setting) => ({ billPayeeId: savedBillsOf(bank, customerId)[0]?.id ?? '' });

const toDetails = [
  { press: /Inland Revenue|稅務局/ },
  { press: 'payment.transferFields.billType' },
  { press: /Salaries tax|薪俸稅/ },
  { fill: /Shroff account number|收款賬號/, with: '61102938471' },
] as const;

const toAmount = [
  ...toDetails,
  { press: 'common.next' },
  { press: /^Kiv (Credit|信貸)/ },
  { press: 'common.next' },
  { fill: 'payment.inputDetails.amount', with: '18640' },
] as const;

export const tour: Tour = [
  { route: 'BillPaymentActionScreen', name: 'first visit' },
  { route: 'BillPaymentActionScreen', steps: [{ press: 'common.gotIt' }] },
  { route: 'BillPaymentActionScreen', name: 'no bills', customer: 'ben', steps: [{ press: 'common.gotIt' }] },
  { route: 'BillPaymentFlow' },
  { route: 'BillPaymentFlow', name: 'no limit', customer: 'ben' },
  { route: 'BillPaymentFlow', name: 'bill number', steps: [...toDetails] },
  { route: 'BillPaymentFlow', name: 'account', steps: [...toDetails, { press: 'common.next' }] },
  { route: 'BillPaymentFlow', name: 'details', steps: [...toAmount] },
  { route: 'BillPaymentFlow', name: 'confirmation', steps: [...toAmount, { press: 'payment.inputDetails.review' }] },
  { route: 'AddBillPayee' },
  { route: 'BillPayeeDetail', params: savedBill },
  { route: 'EditBillPayee', params: savedBill },
  { route: 'BillPaymentRules' },
  {
    route: 'EditBillPayment',
    params: ({ bank, customerId }) => ({ ruleId: billRulesOf(bank, customerId)[2]?.id ?? '' }),
  },
  { route: 'PaymentRules' },
  { route: 'PaymentRules', name: 'no rules', customer: 'ben' },
  { route: 'EditPaymentScreen', params: ({ bank }) => ({ ruleId: bank.state.paymentInstructions[0]?.id ?? '' }) },
  {
    route: 'EditPaymentScreen',
    name: 'direct debit',
    params: ({ bank, customerId }) => ({ ruleId: directDebitsOf(bank, customerId)[2]?.id ?? '' }),
  },
];
