/*
 * Walks through splitting statements and purchases, topping up a loan and moving a card balance.
 * The longer flows are put together from short step lists, which must keep the order of the pages
 * they pass. Two kinds of preparation clear the way first: a scenario that pays off loans and a
 * flag set directly in the bank.
 */
import { setCustomerFlag } from '../../../bank/base/flags.ts';
import type { Tour } from '../Tour.ts';

const next = { press: 'common.cta.next' } as const;
/**
 * Both agreements come before next, and this list ends the confirmation stop.
 */
const agree = [{ press: 'loanOnCard.legal.agreeKeyFacts' }, { press: 'loanOnCard.legal.agreeTerms' }, next] as const;
/**
 * Leaves the first page, picks the card by its English or Chinese name, and moves on to the
 * amount.
 */
const toCard = [next, { press: /Coral Bank Card|珊瑚銀行信用卡/ }, next] as const;
const amount = (value: string) => ({ fill: 'lending.balanceTransfer.application.amount.label', with: value }) as const;
/**
 * Ends by looking for the comparison title, which the comparison stop then presses.
 */
const toSummary = [next, next, { see: 'loanOnCard.topUp.comparison.title' }] as const;
/** Daniel’s arrears would keep him from borrowing. */
const caughtUp: Pick<Tour[number], 'customer' | 'prepare'> = {
  customer: 'daniel',
  // The scenario names its customer outright instead of reading the setting, so it has to change
  // together with `customer` above.
  prepare: ({ practice }) => practice.scenario('daniel', 'loans-paid'),
};

export const tour: Tour = [
  { route: 'SplitStatementLoc' },
  { route: 'SplitStatementLoc', name: 'nothing to split', customer: 'carmen' },
  { route: 'SplitStatementLoc', name: 'calculator', steps: [next, next] },
  { route: 'SplitPurchaseLoc', isFlagged: true },
  { route: 'SplitPurchaseLoc', name: 'list', steps: [next, { press: /Teak Lane/ }] },
  { route: 'SplitPurchaseLoc', name: 'no purchases', customer: 'carmen', steps: [next] },
  { route: 'TopUpLoc', name: 'overdue elsewhere', customer: 'daniel' },
  { route: 'TopUpLoc', ...caughtUp },
  { route: 'TopUpLoc', name: 'summary', ...caughtUp, steps: [...toSummary] },
  {
    route: 'TopUpLoc',
    name: 'comparison',
    ...caughtUp,
    steps: [...toSummary, { press: 'loanOnCard.topUp.comparison.title' }, { see: 'loanOnCard.topUp.comparison.total' }],
  },
  { route: 'CreditBalanceTransfer', isFlagged: true },
  { route: 'CreditBalanceTransfer', name: 'merchants', steps: [next] },
  {
    route: 'CreditBalanceTransfer',
    name: 'above the limit',
    // Turned around, it would keep the customer out.
    prepare: ({ bank, customerId }) => setCustomerFlag(bank, customerId, 'bill_payment_maintenance', false),
    steps: [...toCard, amount('90000')],
    isFlagged: true,
  },
  { route: 'PaymentHolidaysForBalanceTransfer' },
  {
    route: 'PaymentHolidaysForBalanceTransfer',
    name: 'confirmation',
    steps: [
      ...toCard,
      amount('9000'),
      next,
      { see: 'loanOnCard.apr' },
      next,
      { fill: /Card number|信用卡號碼/, with: '55501234' },
      { press: 'lending.balanceTransfer.application.accountName.checked' },
      next,
      { see: 'loanOnCard.addName.heading' },
      next,
      ...agree,
    ],
  },
];
