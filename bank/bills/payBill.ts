import { randomUUID } from 'node:crypto';
import {
  book,
  type Description,
  EVENT_DELAY,
  findActivities,
  recordFailure,
  settle,
} from '../activities/activities.ts';
import type { Execution } from '../activities/executePayment.ts';
import { BankAccounts } from '../activities/ledger.ts';
import type { Wording } from '../content/DomainContent.ts';
import type { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { PostingState } from '../frame/schema.generated.ts';
import { waitingIn } from '../frame/tallies.ts';
import { NONE_FOLLOW, reasonOf } from '../notifications/reasons.ts';
import { releaseLimits, spendLimits } from '../payments/limits/limits.ts';
import { rememberNames } from '../payments/payees/knownNames.ts';
import { payingCreditAccount } from '../payments/transfers/orders.ts';
import { merchantNamesOf } from './billNumbers.ts';
import { type BillOrder, billFeeOf, checkBillPayment, limitUseOf } from './billOrders.ts';
import { termsOf } from './merchants.ts';
import { notifyBillOutcome } from './notifyBillOutcome.ts';
import { billRefusal } from './refusal.ts';

interface BillPayment {
  /** The `originalId` of its activity. */
  readonly id: string;
  readonly order: BillOrder;
  /** The payment, then its fee. */
  readonly activityIds: string[];
  state: PostingState;
  errorCode?: string;
  pending?: Execution['pending'];
  /** That it was made by, if it was not ordered for the same day. */
  ruleId?: string;
  /** Of several, which end with it if it comes back. */
  isFirst?: boolean;
}

declare module '../frame/domain.ts' {
  interface BankState {
    billPayments: BillPayment[];
  }
}

type BillDescription = Extract<Description, { __typename: 'ActivityBillPaymentTransaction' }>;

const debitOf = ({ fromAccountId, currency, amount }: BillOrder) => ({
  from: fromAccountId,
  to: BankAccounts.merchants,
  unit: currency,
  amount,
});

export function describeBillPayment(order: BillOrder, originalId: string): BillDescription {
  const { merchantNo, merchantName, merchantLogoId, kivCategoryCode } = termsOf(order).merchant;
  return {
    __typename: 'ActivityBillPaymentTransaction',
    customerId: order.customerId,
    originalId,
    movement: 'DEBIT',
    category: kivCategoryCode,
    merchantNo,
    merchantName: merchantName.en,
    merchantNameTC: merchantName.zh,
    merchantLogo: merchantLogoId,
    billAccount: order.billAccount,
    billTypeCode: order.billTypeCode,
  };
}

function announce(bank: Bank, payment: BillPayment) {
  const { id: transactionId, order, errorCode } = payment;
  const activitiesInfo = findActivities(bank, payment.activityIds).map(({ id, originalId }) => ({ id, originalId }));
  const event = { transactionId, activitiesInfo };
  if (errorCode) bank.publish(order.customerId, 'TransactionRejectedEvent', { ...event, errorCode }, EVENT_DELAY);
  else bank.publish(order.customerId, 'TransactionCompletedEvent', event, EVENT_DELAY);
}

export function payBill(bank: Bank, order: BillOrder, pending?: Execution['pending']): BillPayment {
  checkBillPayment(bank, order);
  const id = randomUUID();
  const status = pending ? 'PENDING' : 'COMPLETED';
  const debit = book(bank, debitOf(order), describeBillPayment(order, id), status);
  const activityIds = [debit.id];

  const fee = billFeeOf(bank, order);
  if (fee.gt(0)) {
    const charge = {
      __typename: 'ActivityFeeTransaction',
      customerId: order.customerId,
      movement: 'DEBIT',
      category: 'FeesCharges',
      activityFeeType: 'CREDIT_TRANSFER',
      relatedActivityId: debit.id,
    } as const;
    activityIds.push(book(bank, { ...debitOf(order), to: BankAccounts.fees, amount: fee }, charge, status).id);
  }
  spendLimits(bank, { id, ...limitUseOf(bank, order) });

  const payment: BillPayment = { id, order, activityIds, state: pending ? 'PENDING' : 'ACCEPTED', pending };
  bank.state.billPayments.push(payment);
  rememberNames(bank, order.customerId, merchantNamesOf(order));
  if (!pending) announce(bank, payment);
  return payment;
}

export function recordMissedPayment(bank: Bank, order: BillOrder, error?: BankError, end?: Wording): void {
  const id = randomUUID();
  const reason = error && reasonOf(error, payingCreditAccount(bank, order) !== undefined);
  recordFailure(bank, debitOf(order), describeBillPayment(order, id), reason);
  notifyBillOutcome(bank, order, id, false, reason, end);
}

const SENT_BACK = { en: 'The merchant sent the payment back.', zh: '商戶退回款項。' };

function decide(bank: Bank, payment: BillPayment) {
  const isRejected = payment.pending?.isRejected;
  payment.pending = undefined;
  payment.state = isRejected ? 'REJECTED' : 'ACCEPTED';
  for (const activity of findActivities(bank, payment.activityIds))
    settle(bank, activity, isRejected ? 'FAILED' : 'COMPLETED', isRejected ? SENT_BACK : undefined);
  if (isRejected) {
    payment.errorCode = billRefusal('SentBack').errorCode;
    releaseLimits(bank, payment.id);
  }
  announce(bank, payment);
  const end = isRejected && payment.isFirst ? NONE_FOLLOW : undefined;
  notifyBillOutcome(bank, payment.order, payment.id, !isRejected, undefined, end);
}

const pendingIn = waitingIn<BillPayment>(({ pending }) => pending?.until);

export function* dueBillPayments(bank: Bank): Iterable<DueWork> {
  for (const [payment, at] of pendingIn(bank.state.billPayments)) yield { at, run: () => decide(bank, payment) };
}
