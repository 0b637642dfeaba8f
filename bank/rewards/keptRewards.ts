import { Decimal } from 'decimal.js';
import type { Activity } from '../activities/activities.ts';
import { BankAccounts } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import { timelinesOf } from '../frame/tallies.ts';

const isTakenBack = ({ toAccountId }: Activity) => toAccountId === BankAccounts.rewards;
const isReward = (activity: Activity) => activity.fromAccountId === BankAccounts.rewards || isTakenBack(activity);

const byCustomer = timelinesOf<Activity>((activity) => (isReward(activity) ? activity.customerId : undefined));

/**
 * How much of each record of a reward is gone, by its id. What was taken back is gone itself, and comes off the newest
 * rewards of its category before it.
 */
export function goneRewards(bank: Bank, customerId: string, from: string): Map<string, Decimal> {
  const gone = new Map<string, Decimal>();
  const owed = new Map<string, Decimal>();
  for (const reward of byCustomer(bank.state.activities, customerId, { from }).toReversed()) {
    if (reward.isNote) continue;
    const key = `${reward.category} ${reward.currencyCode}`;
    const open = owed.get(key) ?? new Decimal(0);
    const part = isTakenBack(reward) ? new Decimal(reward.amount) : Decimal.min(open, reward.amount);
    gone.set(reward.id, part);
    owed.set(key, isTakenBack(reward) ? open.plus(part) : open.minus(part));
  }
  return gone;
}
