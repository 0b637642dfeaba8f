import { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
import { canAfford, type Transfer, type Unit } from './ledger.ts';

/** What the due work until a coming instant will have changed. */
export interface Outlook {
  /** What an account will have got, less what it will have paid. */
  changeOf(accountId: string, unit: Unit): Decimal;
}

declare module '../frame/domain.ts' {
  interface DueWork {
    /**
     * What it will move on deposit accounts, as things are, after what comes before it. It may throw its refusal, and
     * needn't ask whether the money is there: nothing follows a transfer that can't be paid.
     */
    moves?(before: Outlook): readonly Transfer[];
  }
}

/** What fails is reported when its time comes. Until then it must not keep the others from being counted. */
function listOf<Item>(ask: () => Iterable<Item> | undefined): Item[] {
  try {
    return [...(ask() ?? [])];
  } catch {
    return [];
  }
}

/**
 * Ask this whether an account will be able to make a payment of the next morning. Of what is due at 7 am itself, only
 * the money that comes in declares its moves.
 */
export function outlookUntil(bank: Bank, until: string): Outlook {
  const changes = new Map<string, Decimal>();
  const keyOf = (accountId: string, unit: Unit) => `${accountId} ${unit}`;
  const changeOf: Outlook['changeOf'] = (accountId, unit) => changes.get(keyOf(accountId, unit)) ?? new Decimal(0);

  const work = bank.domains
    .flatMap((domain) => listOf(() => domain.dueWork?.(bank)))
    .filter(({ at, moves }) => moves && at <= until)
    .sort((a, b) => a.at.localeCompare(b.at));
  for (const { moves } of work) {
    for (const { from, to, unit, amount } of listOf(() => moves?.({ changeOf }))) {
      if (!canAfford(bank, from, unit, changeOf(from, unit).negated().plus(amount))) break;
      changes.set(keyOf(from, unit), changeOf(from, unit).minus(amount));
      changes.set(keyOf(to, unit), changeOf(to, unit).plus(amount));
    }
  }
  return { changeOf };
}
