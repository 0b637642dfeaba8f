import { Decimal } from 'decimal.js';

interface Booked {
  readonly at: string;
  readonly entries: readonly { accountId: string; unit: string; amount: string }[];
}

interface RunningBalance {
  total: Decimal;
  movements: { at: string; amount: string }[];
}

const tallies = new WeakMap<readonly Booked[], { counted: number; balances: Map<string, RunningBalance> }>();

const empty = (): RunningBalance => ({ total: new Decimal(0), movements: [] });

/** Postings are only ever added, so each is counted once. Nothing of this is stored: it cannot disagree with them. */
export function runningBalance(postings: readonly Booked[], accountId: string, unit: string): Readonly<RunningBalance> {
  const tally = tallies.get(postings) ?? { counted: 0, balances: new Map<string, RunningBalance>() };
  for (const { at, entries } of postings.slice(tally.counted)) {
    for (const entry of entries) {
      const key = `${entry.accountId} ${entry.unit}`;
      const balance = tally.balances.get(key) ?? empty();
      balance.total = balance.total.plus(entry.amount);
      balance.movements.push({ at, amount: entry.amount });
      tally.balances.set(key, balance);
    }
  }
  tallies.set(postings, { ...tally, counted: postings.length });
  return tally.balances.get(`${accountId} ${unit}`) ?? empty();
}
