import { fundFromOtherBank } from '../../accounts/transfers.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { catchUp } from '../../frame/seeding.ts';
import { DAY, later } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { apply, costOfAllotment, dueApplications, findOffering, IPO_FEE } from './applications.ts';
import { firstOfferings } from './offerings.ts';

/** One in each status after "available", and one without any luck: the lots applied for, and those allotted by now. */
const ADA = [
  ['ipo-09390', 1, null],
  ['ipo-09283', 1, null],
  ['ipo-09276', 2, 1],
  ['ipo-09269', 1, 0],
  ['ipo-09254', 1, 1],
] as const;

export function seed(bank: Bank): void {
  bank.state.ipoOfferings = firstOfferings(bank);
  bank.state.ipoApplications = [];
  const customer = bank.state.customers[CAST.ada.id];
  if (!customer) return;

  for (const [ipoId, lots, allotted] of ADA) {
    const offering = findOffering(bank, ipoId);
    const now = bank.clock.now().toISOString();
    const planned = later(offering.deadlineDatetime, -3 * DAY);
    // Over a weekend, three days before the deadline may be still to come.
    const isToCome = planned > now;
    bank.clock.at(isToCome ? later(now, -DAY) : planned, () => {
      // What is spent came in for it, so that her cash stays a round sum.
      if (allotted !== null) {
        fundFromOtherBank(
          bank,
          cashAccountOf(bank, customer.id),
          'HKD',
          costOfAllotment(bank, offering, allotted).plus(IPO_FEE),
        );
      }
      const order = { shares: lots * offering.boardLotSize, requestId: `seeded-${ipoId}`, offered: [lots] };
      apply({ bank, customer }, offering, order);
    });
  }
  catchUp(bank, dueApplications);
}
