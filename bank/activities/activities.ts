import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import type { Wording } from '../content/DomainContent.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { ActivityStatus } from '../frame/schema.generated.ts';
import type { Period } from '../frame/seasons.ts';
import { changingIndexOf, indexOf, timelinesOf, waitingIn } from '../frame/tallies.ts';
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
  /** Why it moved nothing, in words that stay true. */
  failureReason?: Wording;
};

/** Changed by `amend` alone. */
export type Activity = Readonly<Description> & Readonly<Entered>;

interface Entered {
  id: string;
  originalId: string;
  timestamp: string;
  fromAccountId: string;
  toAccountId: string;
  amount: string;
  currencyCode: Unit;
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
  /** When the money of an order came or went, in parts maybe. */
  bookings?: readonly { at: string; amount: string }[];
  /** When a payment that was booked already has come back, since it failed after all. */
  returnedAt?: string;
}

export type ActivityOf<Name extends Activity['__typename']> = Extract<Activity, { __typename: Name }>;

declare module '../frame/domain.ts' {
  interface BankState {
    activities: Activity[];
  }
  interface Domain {
    /** The other side has settled what was held until then. */
    onSettlement?(bank: Bank, activity: Activity): void;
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

/** For money that comes, goes or is free again without a record of the customer's. */
export const announceFunds = (bank: Bank, customerId: string) =>
  bank.publish(customerId, 'ActivityUpdatedEvent', { activitiesInfo: [] }, EVENT_DELAY);

const byParent = changingIndexOf<Activity>(({ parentId }) => parentId);

const PENDING_STATUSES: readonly ActivityStatus[] = ['TO_BE_PAID', 'REQUESTED', 'OPEN_ORDER', 'PENDING'];

export const isPending = (status: ActivityStatus) => PENDING_STATUSES.includes(status);

const pendingByCustomer = changingIndexOf<Activity>(({ customerId, status }) =>
  isPending(status) ? customerId : undefined,
);

/** The only way to change a record. An order looks only at those old ones that are named to `bank.changed`. */
export function amend<Kind extends Activity>(bank: Bank, activity: Kind, changes: Partial<Kind>): void {
  Object.assign(activity, changes);
  for (const index of [byParent, pendingByCustomer]) index.review(bank.state.activities, activity);
  bank.changed(activity);
}

/** The record alone, for a transfer that is posted already: the payee's side of a payment within the bank. */
export function record(
  bank: Bank,
  transfer: Transfer,
  description: Description,
  status: ActivityStatus,
  id: string = randomUUID(),
) {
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
  const id = randomUUID();
  post(bank, transfer, id);
  return record(bank, transfer, description, status, id);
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
export const recordFailure = (bank: Bank, transfer: Transfer, description: Description, failureReason?: Wording) =>
  note(bank, transfer, { ...description, failureReason }, 'FAILED');

/** A new status that moves no money, and what an order is worth by then if that has changed. */
export function restate(bank: Bank, activity: Activity, status: ActivityStatus, amount = activity.amount): void {
  amend(bank, activity, { status, amount, isUndated: undefined });
  announce(bank, activity);
}

const withBooking = (bank: Bank, { bookings = [] }: Activity, amount: Decimal.Value) => [
  ...bookings,
  { at: bank.clock.now().toISOString(), amount: new Decimal(amount).toFixed() },
];

/** When its money moved: for an order, not when it was placed. A card purchase belongs to the day on which it was made. */
export function bookingsOf({ __typename, bookings, timestamp, settledAt = timestamp, amount }: Activity) {
  const at = __typename === 'ActivityMerchantCardTransaction' ? timestamp : settledAt;
  return bookings ?? [{ at, amount }];
}

/** Books one more part of an order under the record that the order has had since it was placed. */
export function bookPart(bank: Bank, activity: Activity, amount: Decimal.Value): void {
  post(bank, { ...transferOf(activity), amount }, activity.id);
  const booked = activity.isNote ? new Decimal(amount) : sum([activity.amount, amount]);
  const bookings = withBooking(bank, activity, amount);
  amend(bank, activity, { amount: booked.toFixed(), isNote: undefined, hasBookedParts: true, bookings });
}

/** Holds the money of an order until the order's own domain calls `fulfil` or `withdraw`. */
export function holdForOrder(bank: Bank, transfer: Transfer, description: Description, status: ActivityStatus) {
  const hold = { id: placeHold(bank, transfer) };
  return Object.assign(record(bank, transfer, description, status), { hold });
}

function releaseHoldOf(bank: Bank, activity: Activity) {
  if (activity.hold) releaseHold(bank, activity.hold.id);
  amend(bank, activity, { hold: undefined });
}

/** Books an order that was held or only noted. */
export function fulfil(bank: Bank, activity: Activity, status: ActivityStatus): void {
  releaseHoldOf(bank, activity);
  post(bank, transferOf(activity), activity.id);
  amend(bank, activity, { isNote: undefined, bookings: withBooking(bank, activity, activity.amount) });
  restate(bank, activity, status);
}

/** Ends an order that has moved nothing. */
export function withdraw(bank: Bank, activity: Activity, status: ActivityStatus): void {
  releaseHoldOf(bank, activity);
  amend(bank, activity, { isNote: true });
  restate(bank, activity, status);
}

/** Lists records of one unit as one row with their total. Each keeps its own detail. */
export function group(
  bank: Bank,
  children: readonly Activity[],
  kind: ActivityKind,
  keywords?: string[],
): Activity | undefined {
  const [first] = children;
  if (!first) return undefined;
  const { customerId, category, movement } = first;
  const total = { ...transferOf(first), amount: sum(children.map(({ amount }) => amount)) };
  const parent = note(bank, total, { ...kind, customerId, category, movement, keywords }, 'COMPLETED');
  for (const child of children) amend(bank, child, { parentId: parent.id });
  return parent;
}

export const childrenOf = (bank: Bank, { id }: Activity) => byParent.find(bank.state.activities, id);

/** Ends a pending activity. One that fails gives the money back. */
export function settle(bank: Bank, activity: Activity, status: 'COMPLETED' | 'FAILED', failureReason?: Wording): void {
  const transfer = transferOf(activity);
  if (activity.hold) {
    releaseHoldOf(bank, activity);
    if (status === 'COMPLETED') {
      post(bank, transfer, activity.id);
      amend(bank, activity, { settledAt: bank.clock.now().toISOString() });
    }
  } else if (status === 'FAILED') {
    post(bank, { ...transfer, from: transfer.to, to: transfer.from }, activity.id);
    amend(bank, activity, { returnedAt: bank.clock.now().toISOString() });
  }
  if (failureReason) amend(bank, activity, { failureReason });
  restate(bank, activity, status);
}

const byCustomer = timelinesOf<Activity>(({ customerId }) => customerId);
const byKind = indexOf<Activity>(({ __typename }) => __typename);
const byId = indexOf<Activity>(({ id }) => id);

/** The oldest first. */
export const recordsOf = (bank: Bank, customerId: string, period?: Partial<Period>) =>
  byCustomer(bank.state.activities, customerId, period);

export const recordsOfKind = <Name extends Activity['__typename']>(bank: Bank, name: Name) =>
  byKind(bank.state.activities, name) as readonly ActivityOf<Name>[];

export const findActivity = (bank: Bank, id: string | undefined): Activity | undefined =>
  byId(bank.state.activities, id ?? '')[0];

export const findActivities = (bank: Bank, ids: readonly string[]): Activity[] =>
  ids.flatMap((id) => findActivity(bank, id) ?? []);

const undatedIn = waitingIn<Activity>(({ isUndated, timestamp }) => (isUndated ? timestamp : undefined));

/** Undated ones first, then the newest. */
function listed(bank: Bank, records: readonly Activity[]): Activity[] {
  const newestFirst = records.toReversed();
  const [anyUndated] = undatedIn(bank.state.activities);
  if (!anyUndated) return newestFirst;
  return [...newestFirst.filter(({ isUndated }) => isUndated), ...newestFirst.filter(({ isUndated }) => !isUndated)];
}

export const activitiesOf = (bank: Bank, customerId: string, period?: Partial<Period>): Activity[] =>
  listed(bank, recordsOf(bank, customerId, period));

/** In the same order, those that still wait. */
export const pendingActivitiesOf = (bank: Bank, customerId: string): Activity[] =>
  listed(
    bank,
    pendingByCustomer.find(bank.state.activities, customerId).sort((a, b) => a.timestamp.localeCompare(b.timestamp)),
  );

const heldIn = waitingIn<Activity>(({ hold }) => hold?.settlesAt);

export function* dueSettlements(bank: Bank): Iterable<DueWork> {
  for (const [activity, at] of heldIn(bank.state.activities)) {
    yield {
      at,
      run() {
        settle(bank, activity, 'COMPLETED');
        for (const domain of bank.domains) domain.onSettlement?.(bank, activity);
      },
    };
  }
}

export const isKind =
  <Name extends Activity['__typename']>(name: Name) =>
  (activity: Activity): activity is ActivityOf<Name> =>
    activity.__typename === name;
