import type { Bank } from '../../../bank/frame/bank.ts';
import { loansOf } from '../../../bank/loans/accounts/loans.ts';
import type { Tour } from '../Tour.ts';

const named =
  (name: string) =>
  ({ bank, customerId }: { bank: Bank; customerId: string }) => ({
    locId: loansOf(bank, customerId).find((loan) => loan.name === name)?.id ?? '',
  });

const cashLoan = (name: string) => (context: { bank: Bank; customerId: string }) =>
  ({ ...named(name)(context), loanType: 'CASH' }) as const;

const customer = 'daniel';
const repayEarly = { press: 'lending.loanDetails.moreMenu.options.earlyRepayment' } as const;
const classic: Tour[number]['prepare'] = ({ practice, customer }) =>
  practice.scenario(customer, 'flag:lending_borrow_hub_v2');

export const tour: Tour = [
  { route: 'LoanHubHome', isFlagged: true },
  { route: 'LoanHubHome', name: 'no credit', customer: 'ben' },
  { route: 'LoanHubHome', name: 'applications', customer, isFlagged: true },
  { route: 'LoanOnCardListV2', customer, isFlagged: true },
  { route: 'LoanClosedBorrowings', customer },
  { route: 'CashLoanDetails', customer, params: cashLoan('New kitchen') },
  { route: 'CashLoanDetails', name: 'closed', customer, params: cashLoan('Dentist') },
  { route: 'SplitPurchaseDetails', customer, params: named('Oak & Linen') },
  { route: 'BalanceTransferDetails', customer, params: named('Summit Card') },
  { route: 'BalanceTransferDetails', name: 'payment holidays', customer, params: named('Salaries tax') },
  { route: 'MerchantInstalmentDetails', customer, params: named('Circuit Lane') },
  { route: 'LoanApplicationScreen', customer, params: named('Home office') },
  {
    route: 'LoanApplicationScreen',
    name: 'waits for the merchant',
    customer,
    isAlone: true,
    params: named('Zephyr Air'),
    steps: [
      { press: 'loanOnCard.application.cancel' },
      { press: 'loanOnCard.application.cancel.confirm' },
      { see: 'loanOnCard.details.rejected.note' },
    ],
  },
  { route: 'LoanOnCardPreviewInstalmentBreakdownScreen', customer, params: named('Summit Card') },
  {
    route: 'LoanOnCardFetchInstalmentBreakdownScreen',
    customer,
    params: { loanType: 'CASH', principal: 800000, tenor: 60, apr: 0.05, interestRate: 0.0022, oneTimeFee: 400 },
  },
  {
    route: 'CashLocEarlyRepayment',
    customer,
    params: (context) => ({
      ...cashLoan('Wedding banquet')(context),
      name: 'Wedding banquet',
      transactionCurrency: 'HKD',
    }),
  },
  {
    route: 'BalanceTransferEarlyRepayment',
    customer,
    params: (context) => ({ ...named('Summit Card')(context), name: 'Summit Card', transactionCurrency: 'HKD' }),
  },
  {
    route: 'PaymentHolidaysBTEarlyRepaymentResult',
    customer,
    params: {
      isPending: true,
      amount: 12300,
      currentPaymentDueDate: '2027-03-01T04:00:00Z',
      newPaymentDueDate: '2027-01-04T04:00:00Z',
    },
  },
  {
    route: 'SplitPurchaseDetails',
    name: 'early repayment',
    customer,
    params: named('Oak & Linen'),
    steps: [repayEarly, { press: 'common.cta.next' }],
    reaches: 'SplitPurchaseEarlyRepayment',
  },
  {
    route: 'LoanHubHome',
    name: 'first version',
    customer,
    prepare: classic,
    steps: [{ see: 'lending.hub.header.reupload.description' }],
  },
  {
    route: 'ActivitiesTabScreen',
    name: 'loans',
    customer,
    params: { categories: ['LoanRepayment'] },
    prepare: ({ practice }) => practice.scenario(customer, 'loan-called-in'),
  },
  {
    route: 'ActivitiesTabScreen',
    name: 'loan paid out',
    customer,
    params: { categories: ['Borrowed'] },
    prepare: ({ practice }) => practice.scenario(customer, 'loan-verified'),
    steps: [{ press: /Home office/ }],
    reaches: 'ActivityDetail',
  },
  { route: 'ActivitiesTabScreen', name: 'promoted purchase', params: { categories: ['Shopping'] } },
  {
    route: 'LoanHubHome',
    name: 'nothing to show',
    customer: 'ben',
    prepare: ({ practice }) => practice.scenario('ben', 'flag:lending_personal_loan'),
    reaches: 'CreditAccountCreationHome',
  },
  { route: 'LoanOnCardListV2', name: 'first version', customer, prepare: classic },
];
