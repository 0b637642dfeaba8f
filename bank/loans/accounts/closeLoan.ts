import type { Bank } from '../../frame/bank.ts';
import { updateHold } from './bookings.ts';
import { rulesOf } from './kinds.ts';
import type { Loan } from './loans.ts';

/** For a loan on which nothing is owed any more. */
export function closeLoan(bank: Bank, loan: Loan): void {
  loan.status = 'CLOSED';
  loan.closedAt = bank.clock.now().toISOString();
  loan.collectAt = undefined;
  updateHold(bank, loan);
  for (const { onClosed } of rulesOf(bank, loan)) onClosed?.(bank, loan);
}
