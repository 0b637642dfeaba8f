/*
 * Seeds the past earnings of two demo customers: Carmen's scratch card prizes and Emily's monthly
 * miles. seedEarnings runs both, and does the work through bank.clock.at with moments counted back
 * from the bank's present day. Prizes are paid for cards found in bank.state.scratchCards, so
 * those must be seeded before this runs.
 */
import { milesAccountId } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { addDays, addMonths, DAY, firstOfMonth, later, startOfDay } from '../../frame/time.ts';
import { payPrize } from '../scratchCards/cards.ts';

/** By month, last month first. */
const MILES = ['412', '388', '0', '506', '275', '431', '350'];

function seedMiles(bank: Bank, amount: string) {
  const { id: customerId } = CAST.emily;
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
}

/** What Carmen's scratched cards have won. Ada's prizes stand in her history. */
function seedPrizes(bank: Bank) {
  for (const card of bank.state.scratchCards) {
    if (card.customerId !== CAST.carmen.id || card.status !== 'SCRATCHED') continue;
    bank.clock.at(later(bank.clock.now(), -20 * DAY), () => payPrize(bank, card));
  }
}

/**
 * Index 0 is last month, and day 11 counts from the first, so '412' is booked for the 12th of last
 * month and '388' for the 12th of the month before. A '0' books nothing, which leaves that month
 * without a posting.
 */
export function seedEarnings(bank: Bank): void {
  seedPrizes(bank);
  const month = firstOfMonth(bank.clock.today());
  const inMonth = (ago: number, day: number, work: () => void) =>
    bank.clock.at(startOfDay(addDays(addMonths(month, -ago), day)), work);

  for (const [index, amount] of MILES.entries()) {
    if (amount !== '0') inMonth(index + 1, 11, () => seedMiles(bank, amount));
  }
}
