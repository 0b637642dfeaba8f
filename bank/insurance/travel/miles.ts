import { milesAccountId } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { addDays, startOfDay } from '../../frame/time.ts';
import { isActive, policiesOf } from '../policies.ts';

export const BONUS_MILES = 200;

/** A promotion's miles come once the cover has begun, so that a refused application earns none. */
export const dueMiles = (bank: Bank): DueWork[] =>
  bank.state.insurance.policies.flatMap((policy) => {
    if (policy.productId !== 'TRAVEL' || !(isActive(policy) || policy.status === 'EXPIRED')) return [];
    const { details, customerId, startDay } = policy;
    const amount = details.milesDue;
    if (!amount) return [];
    return {
      at: startOfDay(addDays(startDay, 1)),
      run() {
        details.milesDue = undefined;
        book(
          bank,
          { from: BankAccounts.rewards, to: milesAccountId(customerId), unit: 'ZEPHYR', amount },
          {
            __typename: 'ActivityUnifiedTransaction',
            transactionType: 'LOYALTY_REWARD',
            customerId,
            category: 'Zephyr',
            movement: 'CREDIT',
          },
        );
      },
    };
  });

/** Whoever leaves keeps the cover that is paid for, and gets no more miles. */
export function forgetMiles(bank: Bank, customerId: string): void {
  for (const policy of policiesOf(bank, customerId)) {
    if (policy.productId === 'TRAVEL') policy.details.milesDue = undefined;
  }
}
