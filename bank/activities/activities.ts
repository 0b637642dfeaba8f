import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { SECOND } from '../frame/time.ts';
import { placeHold, post, releaseHold, type Transfer, type Unit } from './ledger.ts';

export type ActivityKind =
  | { __typename: 'ActivityMerchantCardTransaction'; merchant: string }
  | { __typename: 'ActivityFpsPaymentTransaction'; counterPartyName: string; message?: string }
  | { __typename: 'ActivityInternalTransferTransaction'; errorCodes: string[] }
  | { __typename: 'ActivityTimeDepositTransaction'; timeDepositTransactionType: string }
  | { __typename: 'ActivityInterestTransaction' }
  | { __typename: 'ActivityUnifiedTransaction'; transactionType: string };

export type Movement = 'CREDIT' | 'DEBIT' | 'OWN_ACCOUNT_TRANSFER';
export type ActivityStatus = 'PENDING' | 'COMPLETED' | 'FAILED';

/** How a transfer shows in the customer's history. */
export type Description = ActivityKind & {
  customerId: string;
  category: string;
  movement: Movement;
  /** The id that the mutation behind it answered with. */
  originalId?: string;
};

export type Activity = Description & {
  readonly id: string;
  readonly originalId: string;
  readonly timestamp: string;
  readonly fromAccountId: string;
  readonly toAccountId: string;
  readonly amount: string;
  readonly currencyCode: Unit;
  status: ActivityStatus;
  /** While the money is only held. */
  hold?: { id: string; settlesAt: string };
};

declare module '../frame/domain.ts' {
  interface BankState {
    activities: Activity[];
  }
}

declare module '../frame/events.ts' {
  interface EventPayloads {
    ActivityUpdatedEvent: { activitiesInfo: { id: string; originalId: string }[] };
  }
}

/** How long after its answer the event of a payment follows. */
export const EVENT_DELAY = SECOND;

function announce(bank: Bank, { customerId, id, originalId }: Activity) {
  bank.publish(customerId, 'ActivityUpdatedEvent', { activitiesInfo: [{ id, originalId }] }, EVENT_DELAY);
}

function record(bank: Bank, transfer: Transfer, description: Description, status: ActivityStatus) {
  const id = randomUUID();
  const activity: Activity = {
    ...description,
    id,
    originalId: description.originalId ?? id,
    timestamp: bank.clock.now().toISOString(),
    fromAccountId: transfer.from,
    toAccountId: transfer.to,
    amount: new Decimal(transfer.amount).toFixed(),
    currencyCode: transfer.unit,
    status,
  };
  bank.state.activities.push(activity);
  announce(bank, activity);
  return activity;
}

const transferOf = (activity: Activity): Transfer => ({
  from: activity.fromAccountId,
  to: activity.toAccountId,
  unit: activity.currencyCode,
  amount: activity.amount,
});

/** Posting and activity in one step; the event follows. */
export function book(
  bank: Bank,
  transfer: Transfer,
  description: Description,
  status: 'PENDING' | 'COMPLETED' = 'COMPLETED',
): Activity {
  post(bank, transfer);
  return record(bank, transfer, description, status);
}

/** Holds the money now, and books it when the other side settles. */
export function authorise(bank: Bank, transfer: Transfer, description: Description, settlesAt: string) {
  const hold = { id: placeHold(bank, transfer), settlesAt };
  record(bank, transfer, description, 'PENDING').hold = hold;
}

/** For a transfer that moved nothing. */
export const recordFailure = (bank: Bank, transfer: Transfer, description: Description) =>
  record(bank, transfer, description, 'FAILED');

/** Ends a pending activity. One that fails gives the money back. */
export function settle(bank: Bank, activity: Activity, status: 'COMPLETED' | 'FAILED'): void {
  const transfer = transferOf(activity);
  if (activity.hold) {
    releaseHold(bank, activity.hold.id);
    activity.hold = undefined;
    if (status === 'COMPLETED') post(bank, transfer);
  } else if (status === 'FAILED') {
    post(bank, { ...transfer, from: transfer.to, to: transfer.from });
  }
  activity.status = status;
  announce(bank, activity);
}

/** Newest first. */
export const activitiesOf = (bank: Bank, customerId: string): Activity[] =>
  bank.state.activities
    .filter((activity) => activity.customerId === customerId)
    .reverse()
    .sort((a, b) => b.timestamp.localeCompare(a.timestamp));

export function* dueSettlements(bank: Bank): Iterable<DueWork> {
  for (const activity of bank.state.activities) {
    if (!activity.hold) continue;
    yield { at: activity.hold.settlesAt, run: () => settle(bank, activity, 'COMPLETED') };
  }
}
