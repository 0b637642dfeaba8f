import type { Bank } from '../../frame/bank.ts';
import { indexOf } from '../../frame/tallies.ts';
import { type Identifier, keyOf } from './identifiers.ts';
import { soundOf } from './soundOf.ts';

export interface KnownName {
  readonly name: string;
  readonly addressKey: string;
}

/**
 * What a customer called an account that they paid, or whatever stood in their lists until it ended. For good, since
 * the history offers to pay them again, however long ago that was.
 */
interface RememberedName {
  readonly ownerId: string;
  readonly sound: string;
  readonly addressKey: string;
  /** The name has gone to another address since. The last record of an address counts. */
  readonly isGivenUp?: true;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    rememberedNames: RememberedName[];
  }
  interface Domain {
    /** Whom and what the customer has saved or pays again and again, by the names in their lists. */
    listedNames?(bank: Bank, customerId: string): Iterable<KnownName>;
  }
}

interface Named {
  readonly name: string;
  readonly identifier: Identifier;
}

/** A payee without a name is listed by the account holder's. */
const shownNameOf = ({ name, identifier }: Named) => name || identifier.account?.accountHolderName || '';

export const namesOf = ({ name, identifier }: Named): KnownName[] =>
  [name, identifier.account?.accountHolderName ?? ''].map((each) => ({ name: each, addressKey: keyOf(identifier) }));

const listedNames = (bank: Bank, customerId: string): KnownName[] =>
  bank.domains.flatMap((domain) => [...(domain.listedNames?.(bank, customerId) ?? [])]);

const listedAs = (bank: Bank, customerId: string, sound: string): KnownName[] =>
  listedNames(bank, customerId).filter(({ name }) => soundOf(name) === sound);

const rememberedBySound = indexOf<RememberedName>(({ ownerId, sound }) => `${ownerId} ${sound}`);

const rememberedAs = ({ state }: Bank, ownerId: string, sound: string) =>
  rememberedBySound(state.rememberedNames, `${ownerId} ${sound}`);

export function rememberNames(bank: Bank, ownerId: string, names: readonly KnownName[]): void {
  for (const { name, addressKey } of names) {
    const sound = soundOf(name);
    const isKnown = rememberedAs(bank, ownerId, sound).some((known) => known.addressKey === addressKey);
    if (sound && !isKnown) bank.state.rememberedNames.push({ ownerId, sound, addressKey });
  }
}

const keepsName = (names: readonly RememberedName[], addressKey: string): boolean => {
  const last = names.findLast((known) => known.addressKey === addressKey);
  return last !== undefined && !last.isGivenUp;
};

/** The customer has confirmed that this address goes by the name, which it may have had before. */
export function confirmName(bank: Bank, ownerId: string, { name, addressKey }: KnownName): void {
  const sound = soundOf(name);
  if (sound && !keepsName(rememberedAs(bank, ownerId, sound), addressKey))
    bank.state.rememberedNames.push({ ownerId, sound, addressKey });
}

/** It is theirs in the customer’s lists from now on. A former landlord gets it back only if the customer confirms it. */
export function handOverName(bank: Bank, ownerId: string, known: KnownName): void {
  confirmName(bank, ownerId, known);
  const sound = soundOf(known.name);
  const listed = listedAs(bank, ownerId, sound);
  const remembered = [...rememberedAs(bank, ownerId, sound)];
  for (const addressKey of new Set(remembered.map((each) => each.addressKey))) {
    const isStillTheirs = [known, ...listed].some((bearer) => bearer.addressKey === addressKey);
    if (!isStillTheirs && keepsName(remembered, addressKey))
      bank.state.rememberedNames.push({ ownerId, sound, addressKey, isGivenUp: true });
  }
}

export const shownAs = (payee: Named): KnownName => ({ name: shownNameOf(payee), addressKey: keyOf(payee.identifier) });

export const rememberName = (bank: Bank, payee: Named & { readonly ownerId: string }): void =>
  rememberNames(bank, payee.ownerId, [shownAs(payee)]);

/** Call it before something leaves the customer’s lists: another account under its name would pass for it. */
export const rememberListedNames = (bank: Bank, customerId: string): void =>
  rememberNames(bank, customerId, listedNames(bank, customerId));

/** Whether the customer knows somebody, or something, else by this name: from their lists, or from before. */
export function isTakenName(bank: Bank, customerId: string, { name, addressKey }: KnownName): boolean {
  const sound = soundOf(name);
  if (!sound) return false;
  const listed = listedAs(bank, customerId, sound);
  const remembered = rememberedAs(bank, customerId, sound);
  const isTheirs = listed.some((known) => known.addressKey === addressKey) || keepsName(remembered, addressKey);
  return listed.length + remembered.length > 0 && !isTheirs;
}

/** Whether the customer knows another address by this name, beside this one or without it. */
export function isSharedName(bank: Bank, customerId: string, { name, addressKey }: KnownName): boolean {
  const sound = soundOf(name);
  const known = [...listedAs(bank, customerId, sound), ...rememberedAs(bank, customerId, sound)];
  return known.some((other) => other.addressKey !== addressKey);
}

/** Whether the customer would pay somebody else by a name that they know, be it the payee’s or the account holder’s. */
export const namesSomebodyElse = (bank: Bank, customerId: string, payee: Named): boolean =>
  namesOf(payee).some((known) => isTakenName(bank, customerId, known));

/** Whether the payee who was saved at this address has been deleted, and saved anew at another one. */
export function hasNameMoved({ state }: Bank, customerId: string, address: Identifier): boolean {
  const saved = state.payees.filter(({ ownerId }) => ownerId === customerId);
  const names = state.rememberedNames
    .filter(({ ownerId, addressKey }) => ownerId === customerId && addressKey === keyOf(address))
    .map(({ sound }) => sound);
  return (
    !saved.some(({ identifier }) => keyOf(identifier) === keyOf(address)) &&
    saved.some((payee) => names.includes(soundOf(shownNameOf(payee))))
  );
}
