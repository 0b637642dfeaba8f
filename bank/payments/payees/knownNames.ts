import type { Bank } from '../../frame/bank.ts';
import { DAY, later } from '../../frame/time.ts';
import { type Identifier, keyOf } from './identifiers.ts';
import { soundOf } from './soundOf.ts';

interface KnownName {
  readonly name: string;
  readonly addressKey: string;
}

/** What a customer called an account that they paid, or a payee or bill until they deleted or renamed it. */
interface RememberedName extends KnownName {
  readonly ownerId: string;
  readonly lastUsedAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    rememberedNames: RememberedName[];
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

const namesOf = ({ name, identifier }: Named) => [name, identifier.account?.accountHolderName ?? ''];

export const haveOneName = (payee: Named, other: Named) => soundOf(shownNameOf(payee)) === soundOf(shownNameOf(other));

export function rememberKnownName(
  { state, clock }: Bank,
  { ownerId, name, addressKey }: Omit<RememberedName, 'lastUsedAt'>,
): void {
  const now = clock.now();
  const isSame = (known: RememberedName) =>
    known.ownerId === ownerId && known.name === name && known.addressKey === addressKey;
  state.rememberedNames = [
    ...state.rememberedNames.filter((known) => known.lastUsedAt > later(now, -REMEMBERED_FOR) && !isSame(known)),
    { ownerId, name, addressKey, lastUsedAt: now.toISOString() },
  ];
}

export const rememberName = (bank: Bank, payee: Named & { readonly ownerId: string }): void =>
  rememberKnownName(bank, { ownerId: payee.ownerId, name: shownNameOf(payee), addressKey: keyOf(payee.identifier) });

/** Whether the customer knows somebody, or something, else by this name: of those that are saved, or from before. */
export function isTakenName(
  { state, clock }: Bank,
  customerId: string,
  given: KnownName,
  saved: readonly KnownName[],
): boolean {
  const since = later(clock.now(), -REMEMBERED_FOR);
  const remembered = state.rememberedNames.filter(
    ({ ownerId, lastUsedAt }) => ownerId === customerId && lastUsedAt > since,
  );
  const sound = soundOf(given.name);
  const bearers = [...saved, ...remembered].filter(({ name }) => soundOf(name) === sound);
  return sound !== '' && bearers.length > 0 && bearers.every(({ addressKey }) => addressKey !== given.addressKey);
}

/** Whether the customer would pay somebody else by a name that they know, be it the payee’s or the account holder’s. */
export function namesSomebodyElse(bank: Bank, customerId: string, payee: Named): boolean {
  const addressKey = keyOf(payee.identifier);
  const saved = bank.state.payees
    .filter(({ ownerId }) => ownerId === customerId)
    .flatMap((each) => namesOf(each).map((name) => ({ name, addressKey: keyOf(each.identifier) })));
  return namesOf(payee).some((name) => isTakenName(bank, customerId, { name, addressKey }, saved));
}

/** Whether the payee who was saved at this address has been deleted, and saved anew at another one. */
export function hasNameMoved({ state }: Bank, customerId: string, address: Identifier): boolean {
  const saved = state.payees.filter(({ ownerId }) => ownerId === customerId);
  const names = state.rememberedNames
    .filter(({ ownerId, addressKey }) => ownerId === customerId && addressKey === keyOf(address))
    .map(({ name }) => soundOf(name));
  return (
    !saved.some(({ identifier }) => keyOf(identifier) === keyOf(address)) &&
    saved.some((payee) => names.includes(soundOf(shownNameOf(payee))))
  );
}
