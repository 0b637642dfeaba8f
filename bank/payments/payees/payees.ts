import { randomUUID } from 'node:crypto';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { unlockingFactors } from '../../identity/stepUp.ts';
import { type Dependent, type Ending, settleDependents } from '../../offboarding/endings.ts';
import { refusal } from '../refusal.ts';
import type { PaymentCurrency } from './banks.ts';
import { type Identifier, keyOf, PayeeErrorCode } from './identifiers.ts';
import { hasNameMoved, rememberListedNames, rememberName } from './knownNames.ts';

export type PayeeType = 'DOMESTIC_PAYMENT' | 'CROSS_BORDER_PAYMENT';

export interface PayeeDetails {
  name: string;
  identifier: Identifier;
  currency: PaymentCurrency;
  payeeType: PayeeType;
}

interface Entry {
  readonly id: string;
  /** The customer whose list this is in. */
  readonly ownerId: string;
  readonly createdTimestamp: string;
}

export interface Payee extends Entry, PayeeDetails {
  isRegistered: boolean;
}

type PaidAddress = Pick<PayeeDetails, 'identifier' | 'currency'>;

export interface FrequentPayee extends Entry {
  /** A saved payee, wherever they are paid by now, or an address that isn't saved. */
  who: { readonly payeeId: string } | PaidAddress;
  timesPaid: number;
  lastPaidAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    payees: Payee[];
    frequentPayees: FrequentPayee[];
    /** The customers who have switched the registration of payees off. */
    payeeLocks: string[];
  }
}

export const payeesOf = (bank: Bank, customerId: string) =>
  bank.state.payees.filter(({ ownerId }) => ownerId === customerId);

export function ownPayee(bank: Bank, customerId: string, payeeId: string): Payee {
  const payee = payeesOf(bank, customerId).find(({ id }) => id === payeeId);
  if (!payee) throw forbidden('payee');
  return payee;
}

/** Another phone or tab may have corrected the payee while the customer still reads the old address. */
export function checkIsAsSaved(bank: Bank, customerId: string, identifier: Identifier, payeeId?: string | null): void {
  const payee = payeesOf(bank, customerId).find(({ id }) => id === payeeId);
  const isAsSaved = payee ? keyOf(payee.identifier) === keyOf(identifier) : !hasNameMoved(bank, customerId, identifier);
  if (payeeId && !isAsSaved) throw refusal('PayeeCorrected');
}

/** An account can be saved once for each currency, a proxy once. */
const holds = (entry: PaidAddress, identifier: Identifier, currency: PaymentCurrency) =>
  keyOf(entry.identifier) === keyOf(identifier) && (!identifier.account || entry.currency === currency);

export const findPayee = (bank: Bank, customerId: string, identifier: Identifier, currency: PaymentCurrency) =>
  payeesOf(bank, customerId).find((payee) => holds(payee, identifier, currency));

/** Decided by where the money goes, never by a payee id that comes with it. */
export const isRegisteredPayee = (bank: Bank, customerId: string, identifier: Identifier) =>
  payeesOf(bank, customerId).some((payee) => payee.isRegistered && keyOf(payee.identifier) === keyOf(identifier));

/**
 * A registration vouches for a person, so it ends when the address is somebody else's or nobody's: but not for those
 * to whom it belongs as before.
 */
export function unregisterAddress(bank: Bank, address: Identifier, holders: readonly string[] = []): void {
  const key = keyOf(address);
  for (const payee of bank.state.payees) {
    if (!payee.isRegistered || keyOf(payee.identifier) !== key || holders.includes(payee.ownerId)) continue;
    settleDependents(bank, { kind: 'payee', id: payee.id, customerId: payee.ownerId });
    payee.isRegistered = false;
  }
}

/** What has been set up for a registered payee is still paid within the full limit once they are deleted. */
export function ordersToPayee<Order extends { customerId: string; identifier: Identifier; wasRegistered?: boolean }>(
  bank: Bank,
  ending: Ending,
  holders: readonly { order: Order }[],
): Dependent[] {
  const payee = bank.state.payees.find(({ id }) => ending.kind === 'payee' && id === ending.id);
  if (!payee?.isRegistered) return [];
  return holders
    .filter(({ order }) => order.customerId === payee.ownerId && keyOf(order.identifier) === keyOf(payee.identifier))
    .map((holder) => ({
      customerId: payee.ownerId,
      title: { en: `Transfers to ${payee.name}`, zh: `向 ${payee.name} 的轉賬` },
      outcome: 'GOES_ON',
      settle: () => void Object.assign(holder, { order: { ...holder.order, wasRegistered: true } }),
    }));
}

export const isPayeeLockOn = (bank: Bank, customerId: string) => bank.state.payeeLocks.includes(customerId);

/** For whatever makes somebody new as good as a registered payee. */
export function checkPayeeLock(bank: Bank, customerId: string): void {
  if (isPayeeLockOn(bank, customerId))
    throw new BankError(PayeeErrorCode.RegistrationLocked, 'The registration of payees is switched off.');
}

/** While new payees are locked, nobody new gets a card, or a share of an account. */
export function checkIsKnown(bank: Bank, customerId: string, identifier: Identifier): void {
  if (!isRegisteredPayee(bank, customerId, identifier)) checkPayeeLock(bank, customerId);
}

/**
 * With new payees locked, an account that may be somebody else’s takes a name that the customer knows, or their shares,
 * only as the lock itself would open.
 */
export const lockedPayeeFactors = (bank: Bank, customerId: string) =>
  isPayeeLockOn(bank, customerId) ? unlockingFactors(bank, customerId) : undefined;

export function setPayeeLock(bank: Bank, customerId: string, isOn: boolean): void {
  const others = bank.state.payeeLocks.filter((id) => id !== customerId);
  bank.state.payeeLocks = isOn ? [...others, customerId] : others;
}

const newEntry = (bank: Bank, ownerId: string): Entry => ({
  id: randomUUID(),
  ownerId,
  createdTimestamp: bank.clock.now().toISOString(),
});

/** Most often paid first, and among equals the last paid. */
export const frequentPayeesOf = (bank: Bank, customerId: string) =>
  bank.state.frequentPayees
    .filter(({ ownerId }) => ownerId === customerId)
    .sort((a, b) => b.timesPaid - a.timesPaid || b.lastPaidAt.localeCompare(a.lastPaidAt));

const isFor = ({ who }: FrequentPayee, { id, identifier, currency }: Payee) =>
  'payeeId' in who ? who.payeeId === id : holds(who, identifier, currency);

/** Whoever is saved, or has moved to an address that was paid before, is one entry. */
function linkFrequent({ state }: Bank, payee: Payee): void {
  const [entry, ...others] = state.frequentPayees.filter(
    (each) => each.ownerId === payee.ownerId && isFor(each, payee),
  );
  if (!entry) return;
  entry.who = { payeeId: payee.id };
  for (const { timesPaid, lastPaidAt } of others) {
    entry.timesPaid += timesPaid;
    if (lastPaidAt > entry.lastPaidAt) entry.lastPaidAt = lastPaidAt;
  }
  state.frequentPayees = state.frequentPayees.filter((each) => !others.includes(each));
}

export function addPayee(bank: Bank, customerId: string, details: PayeeDetails, isRegistered: boolean): Payee {
  const payee = { ...newEntry(bank, customerId), ...details, isRegistered };
  bank.state.payees.push(payee);
  linkFrequent(bank, payee);
  return payee;
}

export function changePayee(bank: Bank, payee: Payee, change: Partial<PayeeDetails & Payee>): Payee {
  // Its account holder may have been the only one of that name.
  rememberListedNames(bank, payee.ownerId);
  Object.assign(payee, change);
  linkFrequent(bank, payee);
  return payee;
}

export function removePayee(bank: Bank, payee: Payee): void {
  const { state } = bank;
  rememberName(bank, payee);
  state.frequentPayees = state.frequentPayees.filter(({ who }) => !('payeeId' in who) || who.payeeId !== payee.id);
  state.payees = state.payees.filter((entry) => entry !== payee);
}

/** Whoever has the address now goes by their own name. What the customer calls them is theirs to change. */
export function renameHolder(
  bank: Bank,
  customerId: string,
  address: Identifier,
  { from, to }: { from: string; to: string },
): void {
  const meet = (entry: { identifier: Identifier }) => {
    const { account } = entry.identifier;
    if (account) entry.identifier = { account: { ...account, accountHolderName: to } };
  };
  for (const payee of payeesOf(bank, customerId)) {
    if (keyOf(payee.identifier) !== keyOf(address)) continue;
    meet(payee);
    if (payee.name === from) payee.name = to;
  }
  for (const { who } of frequentPayeesOf(bank, customerId)) {
    if ('identifier' in who && keyOf(who.identifier) === keyOf(address)) meet(who);
  }
}

/** Counts a payment that went through. Who was paid without an address can't be offered again. */
export function recordFrequentPayee(
  bank: Bank,
  customerId: string,
  identifier: Identifier,
  currency: PaymentCurrency,
): void {
  if (!keyOf(identifier)) return;
  const lastPaidAt = bank.clock.now().toISOString();
  const payee = findPayee(bank, customerId, identifier, currency);
  const who = payee ? { payeeId: payee.id } : { identifier, currency };
  const known = frequentPayeesOf(bank, customerId).find((entry) =>
    payee ? isFor(entry, payee) : !('payeeId' in entry.who) && holds(entry.who, identifier, currency),
  );
  // Somebody who isn't saved is offered in the currency that they got last.
  if (known) Object.assign(known, { who, timesPaid: known.timesPaid + 1, lastPaidAt });
  else bank.state.frequentPayees.push({ ...newEntry(bank, customerId), who, timesPaid: 1, lastPaidAt });
}
