import { mainAccountOf } from '../accounts/accounts.ts';
import { authorise } from '../activities/activities.ts';
import { BankAccounts } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import { DAY, later } from '../frame/time.ts';

/** A card purchase that settles only after some days. */
export function holdPurchase(
  bank: Bank,
  customerId: string,
  amount: string,
  days: number,
  merchant = 'Circuit Lane',
): void {
  authorise(
    bank,
    { from: mainAccountOf(bank, customerId).id, to: BankAccounts.merchants, unit: 'HKD', amount },
    {
      __typename: 'ActivityMerchantCardTransaction',
      customerId,
      movement: 'DEBIT',
      category: 'Shopping',
      merchant,
    },
    later(bank.clock.now(), days * DAY),
  );
}
