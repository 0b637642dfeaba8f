import { randomUUID } from 'node:crypto';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { type Activity, book, EVENT_DELAY, findActivities, settle } from '../../activities/activities.ts';
import type { Execution } from '../../activities/executePayment.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { countFpsUsage, freeFpsPartOf } from '../../credit/creditAccounts.ts';
import { fullNameOf } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { PostingState } from '../../frame/schema.generated.ts';
import { NONE_FOLLOW } from '../../notifications/reasons.ts';
import { payIntoShared } from '../../sharedAccounts/money.ts';
import { releaseLimits, spendLimits } from '../limits/limits.ts';
import { rememberHolder } from '../payees/holders.ts';
import { recordFrequentPayee } from '../payees/payees.ts';
import { refusal } from '../refusal.ts';
import { describeCredit, describeDebit } from './descriptions.ts';
import { notifyFailed, notifyReceived, notifySent } from './notifications.ts';
import { checkPayment, feeOf, isStillThere, limitUseOf, type Order, payingCreditAccount } from './orders.ts';

interface Payment {
  /** The transaction's id, and the `originalId` of its activity on both sides. */
  readonly id: string;
  readonly order: Order;
  readonly createdAt: string;
  readonly fee: string;
  /** What it took of the credit line's free allowance. */
  readonly freeFpsPart?: string;
  /** The payer's: the payment, then its fee. */
  readonly activityIds: string[];
  state: PostingState;
  errorCode?: string;
  pending?: Execution['pending'];
  /** That it was made by, if it was not ordered for the same day. */
  instructionId?: string;
  /** Of several, which end with it if it comes back. */
  isFirst?: boolean;
}

type TransactionEvent = { transactionId: string; activitiesInfo: { id: string; originalId: string }[] };

declare module '../../frame/domain.ts' {
  interface BankState {
    payments: Payment[];
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    TransactionCompletedEvent: TransactionEvent;
    TransactionRejectedEvent: TransactionEvent & { errorCode: string };
  }
}

/** Holds a payment between two customers until it is final, so that the payee never has money that is taken back. */
const IN_TRANSIT = 'bank:in-transit';

const NOT_TAKEN = { en: 'It couldn’t be paid into the payee’s account.', zh: '款項未能存入收款人的戶口。' };

export const findPayment = (bank: Bank, transactionId: string | undefined) =>
  bank.state.payments.findLast(({ id }) => id === transactionId);

/** The first that the instruction has made. */
export const paymentOfInstruction = (bank: Bank, instructionId: string | undefined) =>
  instructionId ? bank.state.payments.find((payment) => payment.instructionId === instructionId) : undefined;

export const debitOf = ({ fromAccountId, recipient, currency, amount }: Order) => ({
  from: fromAccountId,
  to: recipient.customerId ? IN_TRANSIT : BankAccounts.otherBanks,
  unit: currency,
  amount,
});

const eventOf = ({ id }: Payment, activities: Activity[]): TransactionEvent => ({
  transactionId: id,
  activitiesInfo: activities.map(({ id, originalId }) => ({ id, originalId })),
});

function complete(bank: Bank, payment: Payment, activities: Activity[]) {
  const { id, order } = payment;
  const { customerId, recipient, identifier, currency, amount } = order;
  payment.state = 'ACCEPTED';
  if (recipient.sharedAccountId) {
    const credit = { from: IN_TRANSIT, to: recipient.sharedAccountId, unit: 'HKD', amount } as const;
    payIntoShared(bank, credit, { customerId, name: fullNameOf(bank, customerId), message: order.description?.trim() });
  } else if (recipient.customerId) {
    const credit = { from: IN_TRANSIT, to: mainAccountOf(bank, recipient.customerId).id, unit: currency, amount };
    book(bank, credit, describeCredit(bank, order, recipient.customerId, id));
    notifyReceived(bank, order, recipient.customerId, id);
  }
  rememberHolder(bank, customerId, identifier, recipient);
  if (!recipient.merchant) recordFrequentPayee(bank, customerId, identifier, currency);
  bank.publish(customerId, 'TransactionCompletedEvent', eventOf(payment, activities), EVENT_DELAY);
}

function reject(bank: Bank, payment: Payment, activities: Activity[]) {
  const { id, order, createdAt, freeFpsPart } = payment;
  const { errorCode } = refusal('RejectedByPayeeBank');
  Object.assign(payment, { state: 'REJECTED', errorCode });
  releaseLimits(bank, id);
  const credit = payingCreditAccount(bank, order);
  if (credit && freeFpsPart) countFpsUsage(credit, createdAt, `-${freeFpsPart}`);
  notifyFailed(bank, order, id, undefined, payment.isFirst ? NONE_FOLLOW : undefined);
  const event = { ...eventOf(payment, activities), errorCode };
  bank.publish(order.customerId, 'TransactionRejectedEvent', event, EVENT_DELAY);
}

/**
 * Checks the order, takes amount and fee from the payer and counts them against the limits. Once the payment is
 * final, which is at once unless it is `pending`, a payee of this bank is credited and both sides are told.
 */
export function pay(bank: Bank, order: Order, pending?: Execution['pending']): Payment {
  checkPayment(bank, order);
  const id = randomUUID();
  const createdAt = bank.clock.now().toISOString();
  const status = pending ? 'PENDING' : 'COMPLETED';
  const fee = feeOf(bank, order);
  const credit = payingCreditAccount(bank, order);
  const freeFpsPart = credit && freeFpsPartOf(bank, credit, order.amount).toFixed();

  const debit = book(bank, debitOf(order), describeDebit(bank, order, id), status);
  const activities = [debit];
  if (fee.gt(0)) {
    const charge = {
      __typename: 'ActivityFeeTransaction',
      customerId: order.customerId,
      movement: 'DEBIT',
      category: 'FeesCharges',
      activityFeeType: credit ? 'CREDIT_TRANSFER' : 'RTGS',
      relatedActivityId: debit.id,
    } as const;
    activities.push(book(bank, { ...debitOf(order), to: BankAccounts.fees, amount: fee }, charge, status));
  }
  spendLimits(bank, { id, ...limitUseOf(bank, order) });
  if (credit && freeFpsPart) countFpsUsage(credit, createdAt, freeFpsPart);

  const activityIds = activities.map((activity) => activity.id);
  const payment: Payment = {
    id,
    order,
    createdAt,
    fee: fee.toFixed(),
    freeFpsPart,
    activityIds,
    state: 'PENDING',
    pending,
  };
  bank.state.payments.push(payment);
  if (!pending) complete(bank, payment, activities);
  return payment;
}

function decide(bank: Bank, payment: Payment, isRefused: boolean) {
  const isRejected = isRefused || !isStillThere(bank, payment.order.recipient);
  const activities = findActivities(bank, payment.activityIds);
  payment.pending = undefined;
  if (isRejected) {
    for (const activity of activities) settle(bank, activity, 'FAILED', NOT_TAKEN);
    return reject(bank, payment, activities);
  }
  for (const activity of activities) settle(bank, activity, 'COMPLETED');
  complete(bank, payment, activities);
  notifySent(bank, payment.order, payment.id);
}

export function* duePayments(bank: Bank): Iterable<DueWork> {
  for (const payment of bank.state.payments) {
    const { pending } = payment;
    if (pending) yield { at: pending.until, run: () => decide(bank, payment, pending.isRejected) };
  }
}
