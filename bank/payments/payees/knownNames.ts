import type { Bank } from '../../frame/bank.ts';
import { DAY, later } from '../../frame/time.ts';
import { type Identifier, keyOf } from './identifiers.ts';

/** What a customer called an account that they paid, or a payee until they deleted or renamed them. */
interface RememberedName {
  readonly ownerId: string;
  readonly name: string;
  readonly addressKey: string;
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

/** Equal for names that a customer would take for the same. */
const soundOf = (name: string) =>
  name
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[\s\p{C}\p{P}\p{Z}]/gu, '');

const soundsOf = ({ name, identifier }: Named) =>
  [name, identifier.account?.accountHolderName ?? ''].map(soundOf).filter(Boolean);

export const haveOneName = (payee: Named, other: Named) => soundOf(shownNameOf(payee)) === soundOf(shownNameOf(other));

export function rememberName({ state, clock }: Bank, payee: Named & { readonly ownerId: string }): void {
  const now = clock.now();
  const { ownerId } = payee;
  const name = shownNameOf(payee);
  const addressKey = keyOf(payee.identifier);
  const isSame = (known: RememberedName) =>
    known.ownerId === ownerId && known.name === name && known.addressKey === addressKey;
  state.rememberedNames = [
    ...state.rememberedNames.filter((known) => known.lastUsedAt > later(now, -REMEMBERED_FOR) && !isSame(known)),
    { ownerId, name, addressKey, lastUsedAt: now.toISOString() },
  ];
}

/** Whether the customer would pay somebody else by a name that they know, be it the payee’s or the account holder’s. */
export function namesSomebodyElse({ state, clock }: Bank, customerId: string, payee: Named): boolean {
  const since = later(clock.now(), -REMEMBERED_FOR);
  const address = keyOf(payee.identifier);
  const saved = state.payees.filter(({ ownerId }) => ownerId === customerId);
  const known = [
    ...saved.map((each) => ({ sound: soundOf(shownNameOf(each)), addressKey: keyOf(each.identifier) })),
    ...state.rememberedNames
      .filter(({ ownerId, lastUsedAt }) => ownerId === customerId && lastUsedAt > since)
      .map(({ name, addressKey }) => ({ sound: soundOf(name), addressKey })),
  ];
  const soundsHere = [
    ...saved.filter(({ identifier }) => keyOf(identifier) === address).flatMap(soundsOf),
    ...known.filter(({ addressKey }) => addressKey === address).map(({ sound }) => sound),
  ];
  return soundsOf(payee).some((given) => !soundsHere.includes(given) && known.some(({ sound }) => sound === given));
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
