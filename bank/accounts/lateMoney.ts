import { book } from '../activities/activities.ts';
import { balanceOf, firstArrivalIn, lastMovementAt } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { Currency } from '../fx/rates.ts';
import { AccountStatus, findMainAccount } from './accounts.ts';
import { ownTransfer } from './transfers.ts';

/**
 * A refund, or a transfer that was under way, can still reach a closed account. It goes on to the main account, and
 * each payment back to where it came from once the customer has left.
 */
export function dueLateMoney(
  bank: Bank,
  { id, customerId }: { id: string; customerId: string },
  currencies: readonly Currency[],
): DueWork[] {
  return currencies.flatMap((unit) => {
    const amount = balanceOf(bank, id, unit);
    const at = lastMovementAt(bank, id, unit);
    if (!at || amount.lte(0)) return [];
    const main = findMainAccount(bank, customerId);
    if (main?.status === AccountStatus.Open) {
      const run = () => void book(bank, { from: id, to: main.id, unit, amount }, ownTransfer(customerId));
      return { at, run };
    }
    const first = firstArrivalIn(bank, id, unit);
    if (!first?.sender) return [];
    const transfer = { from: id, to: first.sender, unit, amount: first.amount };
    const returned = {
      __typename: 'ActivityOtherTransaction',
      customerId,
      category: 'Others',
      movement: 'DEBIT',
    } as const;
    return { at, run: () => void book(bank, transfer, returned) };
  });
}
