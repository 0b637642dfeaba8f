import { milesAccountId } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { addDays, startOfDay } from '../../frame/time.ts';
import { type Policy, type PolicyOf, policiesOf } from '../policies.ts';
import { wasIssued } from '../servicing/policyFacts.ts';

export const BONUS_MILES = 200;

/** A promotion's miles come once the cover has begun, so that a refused application earns none. */
const creditedAt = ({ startDay }: Policy): string => startOfDay(addDays(startDay, 1));

/** However the cover has ended since, unless its premium went back. */
const earnsMiles = (policy: Policy): policy is PolicyOf<'TRAVEL'> =>
  policy.productId === 'TRAVEL' && wasIssued(policy) && policy.status !== 'CANCELED_FROM_INCEPTION';

export const milesToCome = (bank: Bank, customerId: string) =>
  policiesOf(bank, customerId)
    .filter(earnsMiles)
    .flatMap((policy) => (policy.details.milesDue ? { miles: policy.details.milesDue, at: creditedAt(policy) } : []));

export const dueMiles = (bank: Bank): DueWork[] =>
  bank.state.insurance.policies.filter(earnsMiles).flatMap((policy) => {
    const { details, customerId } = policy;
    const amount = details.milesDue;
    if (!amount) return [];
    return {
      at: creditedAt(policy),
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
