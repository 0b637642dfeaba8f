import type { Bank } from '../../frame/bank.ts';
import { DAY, later } from '../../frame/time.ts';
import { type Identifier, keyOf } from './identifiers.ts';

/** What a customer called an address until they deleted or renamed the payee. */
interface FormerName {
  readonly ownerId: string;
  readonly name: string;
  readonly addressKey: string;
  readonly endedAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    formerPayeeNames: FormerName[];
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

export const haveOneName = (payee: Named, other: Named) => soundOf(shownNameOf(payee)) === soundOf(shownNameOf(other));

export function rememberName({ state, clock }: Bank, payee: Named & { readonly ownerId: string }): void {
  const now = clock.now();
  state.formerPayeeNames = [
    ...state.formerPayeeNames.filter(({ endedAt }) => endedAt > later(now, -REMEMBERED_FOR)),
    {
      ownerId: payee.ownerId,
      name: shownNameOf(payee),
      addressKey: keyOf(payee.identifier),
      endedAt: now.toISOString(),
    },
  ];
}

/** Whether the customer would pay somebody else by a name that they know. */
export function namesSomebodyElse({ state, clock }: Bank, customerId: string, payee: Named): boolean {
  const since = later(clock.now(), -REMEMBERED_FOR);
  const sound = soundOf(shownNameOf(payee));
  const known = [
    ...state.payees.map((saved) => ({
      ownerId: saved.ownerId,
      name: shownNameOf(saved),
      addressKey: keyOf(saved.identifier),
    })),
    ...state.formerPayeeNames.filter(({ endedAt }) => endedAt > since),
  ].filter(({ ownerId, name }) => ownerId === customerId && soundOf(name) === sound);
  return sound !== '' && known.length > 0 && known.every(({ addressKey }) => addressKey !== keyOf(payee.identifier));
}

/** Whether the payee who was saved at this address has been deleted, and saved anew at another one. */
export function hasNameMoved({ state }: Bank, customerId: string, address: Identifier): boolean {
  const saved = state.payees.filter(({ ownerId }) => ownerId === customerId);
  const names = state.formerPayeeNames
    .filter(({ ownerId, addressKey }) => ownerId === customerId && addressKey === keyOf(address))
    .map(({ name }) => soundOf(name));
  return (
    !saved.some(({ identifier }) => keyOf(identifier) === keyOf(address)) &&
    saved.some((payee) => names.includes(soundOf(shownNameOf(payee))))
  );
}
