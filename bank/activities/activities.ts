import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { ActivityStatus } from '../frame/schema.generated.ts';
import { SECOND } from '../frame/time.ts';
import type { ActivityKind } from './kinds.ts';
import { placeHold, post, releaseHold, sum, type Transfer, type Unit } from './ledger.ts';

export type Movement = 'CREDIT' | 'DEBIT' | 'OWN_ACCOUNT_TRANSFER';

/** How a transfer shows in the customer's history. */
export type Description = ActivityKind & {
  customerId: string;
  category: string;
  movement: Movement;
  /** The id that the mutation behind it answered with. */
  originalId?: string;
  /** For a pending record whose time the other side has not told yet. */
  isUndated?: boolean;
  /** As much of it as came back, or was spent under another record. What sums up the customer's money leaves it out. */
  countedElsewhere?: string;
  /** What a search finds it by, besides names, messages and the amount. */
  keywords?: string[];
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
  /** Set on what only tells of something and stands for no posting: a request, a failure, a group. */
  isNote?: boolean;
  /** Part of an order has been booked at least, and stays so whatever becomes of the rest. */
  hasBookedParts?: boolean;
  /** The group that stands for it in the list. */
  parentId?: string;
  /** While the money is only held. An order has no time to settle by itself. */
  hold?: { id: string; settlesAt?: string };
  /** When the other side settled what was held until then. Anything else is posted at its `timestamp`. */
  settledAt?: string;
};

export type ActivityOf<Name extends Activity['__typename']> = Extract<Activity, { __typename: Name }>;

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

/** The record alone, for a transfer that is posted already: the payee's side of a payment within the bank. */
export function record(bank: Bank, transfer: Transfer, description: Description, status: ActivityStatus) {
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
  status: ActivityStatus = 'COMPLETED',
): Activity {
  post(bank, transfer);
  return record(bank, transfer, description, status);
}

/** Holds the money now, and books it when the other side settles. */
export function authorise(bank: Bank, transfer: Transfer, description: Description, settlesAt: string) {
  const hold = { id: placeHold(bank, transfer), settlesAt };
  return Object.assign(record(bank, transfer, description, 'PENDING'), { hold });
}

/** A record of something that moves no money, such as a request. */
export const note = (bank: Bank, transfer: Transfer, description: Description, status: ActivityStatus): Activity =>
  Object.assign(record(bank, transfer, description, status), { isNote: true });

/** For a transfer that moved nothing. */
export const recordFailure = (bank: Bank, transfer: Transfer, description: Description) =>
  note(bank, transfer, description, 'FAILED');

/** A new status that moves no money, and what an order is worth by then if that has changed. */
export function restate(bank: Bank, activity: Activity, status: ActivityStatus, amount = activity.amount): void {
  Object.assign(activity, { status, amount });
  activity.isUndated = undefined;
  announce(bank, activity);
}

/** Books one more part of an order under the record that the order has had since it was placed. */
export function bookPart(bank: Bank, activity: Activity, amount: Decimal.Value): void {
  post(bank, { ...transferOf(activity), amount });
  const booked = activity.isNote ? new Decimal(amount) : sum([activity.amount, amount]);
  Object.assign(activity, { amount: booked.toFixed(), isNote: undefined, hasBookedParts: true });
}

/** Holds the money of an order until the order's own domain calls `fulfil` or `withdraw`. */
export function holdForOrder(bank: Bank, transfer: Transfer, description: Description, status: ActivityStatus) {
  const hold = { id: placeHold(bank, transfer) };
  return Object.assign(record(bank, transfer, description, status), { hold });
}

function releaseHoldOf(bank: Bank, activity: Activity) {
  if (activity.hold) releaseHold(bank, activity.hold.id);
  activity.hold = undefined;
}

/** Books an order that was held or only noted. */
export function fulfil(bank: Bank, activity: Activity, status: ActivityStatus): void {
  releaseHoldOf(bank, activity);
  post(bank, transferOf(activity));
  activity.isNote = undefined;
  restate(bank, activity, status);
}

/** Ends an order that has moved nothing. */
export function withdraw(bank: Bank, activity: Activity, status: ActivityStatus): void {
  releaseHoldOf(bank, activity);
  activity.isNote = true;
  restate(bank, activity, status);
}

/** Lists records of one unit as one row with their total. Each keeps its own detail. */
export function group(bank: Bank, children: readonly Activity[], kind: ActivityKind): Activity | undefined {
  const [first] = children;
  if (!first) return undefined;
  const { customerId, category, movement } = first;
  const total = { ...transferOf(first), amount: sum(children.map(({ amount }) => amount)) };
  const parent = note(bank, total, { ...kind, customerId, category, movement }, 'COMPLETED');
  for (const child of children) child.parentId = parent.id;
  return parent;
}

export const childrenOf = (bank: Bank, { id }: Activity) =>
  bank.state.activities.filter(({ parentId }) => parentId === id);

/** Ends a pending activity. One that fails gives the money back. */
export function settle(bank: Bank, activity: Activity, status: 'COMPLETED' | 'FAILED'): void {
  const transfer = transferOf(activity);
  if (activity.hold) {
    releaseHold(bank, activity.hold.id);
    activity.hold = undefined;
    if (status === 'COMPLETED') {
      post(bank, transfer);
      activity.settledAt = bank.clock.now().toISOString();
    }
  } else if (status === 'FAILED') {
    post(bank, { ...transfer, from: transfer.to, to: transfer.from });
  }
  restate(bank, activity, status);
}

/** Undated ones first, then the newest. */
export const activitiesOf = (bank: Bank, customerId: string): Activity[] =>
  bank.state.activities
    .filter((activity) => activity.customerId === customerId)
    .reverse()
    .sort(
      (a, b) => Number(b.isUndated ?? false) - Number(a.isUndated ?? false) || b.timestamp.localeCompare(a.timestamp),
    );

export function* dueSettlements(bank: Bank): Iterable<DueWork> {
  for (const activity of bank.state.activities) {
    if (!activity.hold?.settlesAt) continue;
    yield { at: activity.hold.settlesAt, run: () => settle(bank, activity, 'COMPLETED') };
  }
}

export const isKind =
  <Name extends Activity['__typename']>(name: Name) =>
  (activity: Activity): activity is ActivityOf<Name> =>
    activity.__typename === name;
