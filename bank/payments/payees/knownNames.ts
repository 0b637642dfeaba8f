import type { Bank } from '../../frame/bank.ts';
import { DAY, later } from '../../frame/time.ts';
import { type Identifier, keyOf } from './identifiers.ts';
import { soundOf } from './soundOf.ts';

export interface KnownName {
  readonly name: string;
  readonly addressKey: string;
}

/** What a customer called an account that they paid, or whatever stood in their lists until it ended. */
interface RememberedName {
  readonly ownerId: string;
  readonly sound: string;
  readonly addressKey: string;
  readonly lastUsedAt: string;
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

/** By then the customer has noticed whom they no longer pay. */
const REMEMBERED_FOR = 180 * DAY;

/** A payee without a name is listed by the account holder's. */
const shownNameOf = ({ name, identifier }: Named) => name || identifier.account?.accountHolderName || '';

export const namesOf = ({ name, identifier }: Named): KnownName[] =>
  [name, identifier.account?.accountHolderName ?? ''].map((each) => ({ name: each, addressKey: keyOf(identifier) }));

const listedNames = (bank: Bank, customerId: string): KnownName[] =>
  bank.domains.flatMap((domain) => [...(domain.listedNames?.(bank, customerId) ?? [])]);

/** Whoever is offered as paid before goes by their name for as long as that. */
function rememberedNames({ state, clock }: Bank): RememberedName[] {
  const since = later(clock.now(), -REMEMBERED_FOR);
  const nameFor = (ownerId: string, addressKey: string) => `${ownerId} ${addressKey}`;
  const offered = new Set(
    state.frequentPayees.map(({ ownerId, who }) => 'identifier' in who && nameFor(ownerId, keyOf(who.identifier))),
  );
  return state.rememberedNames.filter(
    ({ ownerId, addressKey, lastUsedAt }) => lastUsedAt > since || offered.has(nameFor(ownerId, addressKey)),
  );
}

function remember(bank: Bank, ownerId: string, names: readonly KnownName[]): void {
  const lastUsedAt = bank.clock.now().toISOString();
  const used = names
    .map(({ name, addressKey }) => ({ ownerId, sound: soundOf(name), addressKey, lastUsedAt }))
    .filter(({ sound }) => sound);
  const isUsed = (known: RememberedName) =>
    used.some(
      ({ sound, addressKey }) => known.ownerId === ownerId && known.sound === sound && known.addressKey === addressKey,
    );
  bank.state.rememberedNames = [...rememberedNames(bank).filter((known) => !isUsed(known)), ...used];
}

export const rememberName = (bank: Bank, payee: Named & { readonly ownerId: string }): void =>
  remember(bank, payee.ownerId, [{ name: shownNameOf(payee), addressKey: keyOf(payee.identifier) }]);

/** Call it before something leaves the customer’s lists: another account under its name would pass for it. */
export const rememberListedNames = (bank: Bank, customerId: string): void =>
  remember(bank, customerId, listedNames(bank, customerId));

/** Whether the customer knows somebody, or something, else by this name: from their lists, or from before. */
export function isTakenName(bank: Bank, customerId: string, { name, addressKey }: KnownName): boolean {
  const sound = soundOf(name);
  if (!sound) return false;
  const bearers = [
    ...listedNames(bank, customerId).filter((listed) => soundOf(listed.name) === sound),
    ...rememberedNames(bank).filter((known) => known.ownerId === customerId && known.sound === sound),
  ];
  return bearers.length > 0 && bearers.every((known) => known.addressKey !== addressKey);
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
