import { Decimal } from 'decimal.js';
import { countBefore, insertInTime, tallyOf } from '../frame/tallies.ts';

interface Booked {
  readonly at: string;
  readonly entries: readonly { accountId: string; unit: string; amount: string }[];
}

interface Movement {
  readonly at: string;
  readonly amount: string;
}

interface RunningBalance {
  total: Decimal;
  /** In the order of time. */
  movements: Movement[];
}

const timeOf = ({ at }: Movement) => at;

const empty = (): RunningBalance => ({ total: new Decimal(0), movements: [] });

const balances = tallyOf<Booked, Map<string, RunningBalance>>(
  () => new Map(),
  (known, { at, entries }) => {
    for (const { accountId, unit, amount } of entries) {
      const key = `${accountId} ${unit}`;
      const balance = known.get(key) ?? empty();
      balance.total = balance.total.plus(amount);
      insertInTime(balance.movements, timeOf, { at, amount });
      known.set(key, balance);
    }
  },
);

export const runningBalance = (
  postings: readonly Booked[],
  accountId: string,
  unit: string,
): Readonly<RunningBalance> => balances(postings).get(`${accountId} ${unit}`) ?? empty();

/** What has moved since an instant. */
export function movementsSince(postings: readonly Booked[], accountId: string, unit: string, from: string): Movement[] {
  const { movements } = runningBalance(postings, accountId, unit);
  return movements.slice(countBefore(movements, timeOf, from));
}
