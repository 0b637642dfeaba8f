import { billRulesOf } from '../../../bank/bills/billRules.ts';
import { savedBillsOf } from '../../../bank/bills/savedBills.ts';
import { directDebitsOf } from '../../../bank/payments/rules/directDebits.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const savedBill = ({ bank, customerId }: Setting) => ({ billPayeeId: savedBillsOf(bank, customerId)[0]?.id ?? '' });

const text = (en: string, zh: string) => ({ __typename: 'EpscoText', en, zh }) as const;

const bill = {
  __typename: 'EpscoBill',
  typeCode: '01',
  typeDescription: text('Salaries tax', '薪俸稅'),
  accountDescription: text('Shroff account number', '收款賬號'),
  minAmount: 1,
  maxAmount: 900_000,
  isCreditCardSupported: true,
  creditFeeRate: 0.01,
} as const;

const merchant = {
  __typename: 'BillMerchant' as const,
  merchantNo: '9103',
  merchantName: text('Inland Revenue', '稅務局'),
  categoryCode: '1',
  kivCategoryCode: 'BillsUtilities',
  merchantLogoId: 'tax',
  bills: [bill, { ...bill, typeCode: '02' }],
};

const syncData = [
  { key: 'merchant', value: merchant },
  { key: 'bill', value: bill },
  { key: 'toBillNumber', value: '61102938471' },
  { key: 'amount', value: 18_640 },
] as const;

export const tour: Tour = [
  { route: 'BillPaymentActionScreen', name: 'first visit' },
  { route: 'BillPaymentActionScreen', steps: [{ press: 'common.cta.gotIt' }] },
  { route: 'BillPaymentActionScreen', name: 'no bills', customer: 'ben', steps: [{ press: 'common.cta.gotIt' }] },
  { route: 'BillPaymentFlow' },
  { route: 'BillPaymentFlow', name: 'no limit', customer: 'ben' },
  { route: 'BillPaymentFlow', name: 'bill number', params: { syncStep: 'INPUT_BILL_NUMBER', syncData } },
  { route: 'BillPaymentFlow', name: 'account', params: { syncStep: 'CHOOSE_ACCOUNT', syncData } },
  {
    route: 'BillPaymentFlow',
    name: 'details',
    params: { syncStep: 'CHOOSE_ACCOUNT', syncData },
    steps: [{ press: /Kiv (Credit|信貸)/ }, { press: 'common.cta.next' }, { see: 'payment.inputDetails.review' }],
  },
  {
    route: 'BillPaymentFlow',
    name: 'monthly',
    params: { syncStep: 'CHOOSE_ACCOUNT', syncData },
    steps: [
      { press: /Kiv (Credit|信貸)/ },
      { press: 'common.cta.next' },
      { fill: 'payment.inputDetails.amount', with: '500' },
      { press: 'payment.field.frequency' },
      { press: 'payment.frequency.monthly' },
      { press: 'payment.inputDetails.review' },
      { see: 'payment.billPayment.confirm.later' },
    ],
  },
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
