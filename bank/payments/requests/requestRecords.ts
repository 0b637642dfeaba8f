import { mainAccountOf } from '../../accounts/accounts.ts';
import { type ActivityOf, amend, note, recordsOfKind, restate } from '../../activities/activities.ts';
import type { Requestee } from '../../activities/kinds.ts';
import { BankAccounts, sum, type Unit } from '../../activities/ledger.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { ActivityStatus } from '../../frame/schema.generated.ts';

// A request is its records: a group with the one who asks, and an item with each who is asked.
export type RequestGroup = ActivityOf<'ActivityOutgoingPaymentRequestGroup'>;
export type RequestItem = ActivityOf<'ActivityIncomingPaymentRequestItem'>;

interface RequestTerms {
  requester: Pick<Customer, 'id' | 'firstName' | 'lastName'>;
  unit: Unit;
  message?: string;
  expiresAt?: string;
}

export const requestGroups = (bank: Bank) => recordsOfKind(bank, 'ActivityOutgoingPaymentRequestGroup');
export const requestItems = (bank: Bank) => recordsOfKind(bank, 'ActivityIncomingPaymentRequestItem');

export const findItem = (bank: Bank, itemId: string) =>
  requestItems(bank).find(({ paymentRequestItemId }) => paymentRequestItemId === itemId);

export function noteGroup(bank: Bank, terms: RequestTerms, paymentRequestId: string, requestees: Requestee[]) {
  const { requester, unit, message, expiresAt } = terms;
  const amount = sum(requestees.map((requestee) => requestee.amount));
  const transfer = { from: BankAccounts.otherBanks, to: mainAccountOf(bank, requester.id).id, unit, amount };
  const kind = { __typename: 'ActivityOutgoingPaymentRequestGroup', paymentRequestId, requestees } as const;
  const common = { customerId: requester.id, originalId: paymentRequestId, category: 'PeerTransfer' };
  note(bank, transfer, { ...kind, ...common, movement: 'CREDIT', message, expiresAt }, 'REQUESTED');
}

export function noteItem(bank: Bank, terms: RequestTerms, customerId: string, { id, amount }: Requestee) {
  const { requester, unit, message, expiresAt } = terms;
  const transfer = { from: mainAccountOf(bank, customerId).id, to: BankAccounts.otherBanks, unit, amount };
  const kind = {
    __typename: 'ActivityIncomingPaymentRequestItem',
    paymentRequestItemId: id,
    counterPartyName: `${requester.firstName} ${requester.lastName}`,
    counterPartyCustomerId: requester.id,
  } as const;
  const common = { customerId, originalId: id, category: 'PeerTransfer' };
  note(bank, transfer, { ...kind, ...common, movement: 'DEBIT', message, expiresAt }, 'TO_BE_PAID');
}

/** The requester's record of what was asked with this item. */
export const findGroup = (bank: Bank, itemId: string) =>
  requestGroups(bank).find(({ requestees }) => requestees.some(({ id }) => id === itemId));

/** The first of these that any requestee has is the status of the whole request. */
const GROUP_STATUSES = ['REQUESTED', 'RECEIVED', 'CANCELLED', 'EXPIRED', 'REJECTED'] as const;

/** Tells both sides, and gives the requester's record. What was received is what was paid, not what was asked for. */
export function closeItem(bank: Bank, itemId: string, status: ActivityStatus): RequestGroup | undefined {
  const item = findItem(bank, itemId);
  if (item) restate(bank, item, status);
  const group = findGroup(bank, itemId);
  if (!group) return undefined;
  const requestees = group.requestees.map((entry) => (entry.id === itemId ? { ...entry, status } : entry));
  amend(bank, group, { requestees });
  const statuses = requestees.map((entry) => entry.status);
  const groupStatus = GROUP_STATUSES.find((candidate) => statuses.includes(candidate)) ?? status;
  const paid = requestees.filter((entry) => entry.status === 'RECEIVED').map(({ amount }) => amount);
  restate(bank, group, groupStatus, groupStatus === 'RECEIVED' ? sum(paid).toFixed() : undefined);
  return group;
}

/** Leaves alone an item whose payment is under way. */
export function cancelOpenItems(bank: Bank, { requestees }: RequestGroup): void {
  for (const { id, status } of requestees) {
    if (status === 'REQUESTED' && findItem(bank, id)?.status !== 'PENDING') closeItem(bank, id, 'CANCELLED');
  }
}
