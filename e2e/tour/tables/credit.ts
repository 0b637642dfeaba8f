import { loansOf } from '../../../bank/loans/accounts/loans.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const scenario =
  (name: string) =>
  ({ practice, customer }: Setting) =>
    practice.scenario(customer, name);

export const tour: Tour = [
  { route: 'CreditAccountHomeV2', isFlagged: true },
  { route: 'CreditAccountHome' },
  { route: 'CreditAccountDetails', isFlagged: true },
  { route: 'CreditBoost' },
  { route: 'CreditBoost', name: 'no account', customer: 'ben' },
  { route: 'CreditOverlayBanner' },
  { route: 'RepaymentCalculator' },
  { route: 'CreditRepaymentHome' },
  { route: 'CreditRepayment' },
  { route: 'CreditPaymentFlow' },
  {
    route: 'LoanOnCardLoanDocumentScreen',
    params: ({ bank, customerId }) => ({
      locId: loansOf(bank, customerId)[0]?.id ?? '',
    }),
  },
  { route: 'CreditRepaymentHome', name: 'failed repayment', customer: 'daniel' },
  { route: 'CreditRepaymentHome', name: 'closed', customer: 'grace', prepare: scenario('credit-closed') },
  { route: 'CreditRules', customer: 'daniel' },
  { route: 'CreditAccountHome', name: 'no account', customer: 'ben' },
  {
    route: 'CreditRepayment',
    name: 'schedule',
    steps: [{ press: 'lending.credit.repay.schedule' }, { press: 'lending.credit.repay.review' }],
  },
  {
    route: 'CreditRules',
    name: 'new rule',
    steps: [{ press: 'lending.credit.addRepaymentRule' }],
    reaches: 'CreditRecurringRepayment',
  },
  { route: 'CreditAccountHomeV2', name: 'on hold', customer: 'daniel', prepare: scenario('dpd-14') },
  { route: 'NoticeTrayList', customer: 'daniel', prepare: scenario('dpd-9') },
  { route: 'TransferPositiveBalanceFlow', customer: 'grace', prepare: scenario('credit-overpaid') },
  {
    route: 'CloseCreditAccountFlow',
    steps: [{ press: 'lending.credit.close.start.ctaYes' }, { see: 'lending.credit.close.error.title' }],
  },
  {
    route: 'CloseCreditAccountFlow',
    name: 'closed on another phone',
    customer: 'grace',
    prepare: scenario('credit-closed'),
    steps: [{ press: 'lending.credit.close.start.ctaYes' }, { see: 'lending.credit.close.successful.title' }],
  },
];
