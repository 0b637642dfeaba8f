import { Decimal } from 'decimal.js';
import { tallyOf } from '../frame/tallies.ts';

interface Booked {
  readonly at: string;
  readonly entries: readonly { accountId: string; unit: string; amount: string }[];
}

interface RunningBalance {
  total: Decimal;
  movements: { at: string; amount: string }[];
}

const empty = (): RunningBalance => ({ total: new Decimal(0), movements: [] });

const balances = tallyOf<Booked, Map<string, RunningBalance>>(
  () => new Map(),
  (known, { at, entries }) => {
    for (const { accountId, unit, amount } of entries) {
      const key = `${accountId} ${unit}`;
      const balance = known.get(key) ?? empty();
      balance.total = balance.total.plus(amount);
      balance.movements.push({ at, amount });
      known.set(key, balance);
    }
  },
);

export const runningBalance = (
  postings: readonly Booked[],
  accountId: string,
  unit: string,
): Readonly<RunningBalance> => balances(postings).get(`${accountId} ${unit}`) ?? empty();
