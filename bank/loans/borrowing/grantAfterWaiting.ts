import type { Bank } from '../../frame/bank.ts';
import { decideLoan } from '../accounts/decisions.ts';
import type { Loan } from '../accounts/loans.ts';
import { affordableOver, isLimitedByTenor, roomOnLine } from '../card/capacity.ts';
import { replacedBy } from '../card/cashLoans.ts';
import { type LoanKind, TARIFFS } from '../pricing/tariffs.ts';
import { obstaclesTo } from './mayBorrow.ts';

const LENT_ANEW: readonly LoanKind[] = ['CASH', 'TOP_UP', 'BALANCE_TRANSFER', 'PAYMENT_HOLIDAYS'];

/** Debts that were declared since may leave too little for its instalments. */
function isAffordable(bank: Bank, loan: Loan): boolean {
  const { customerId, kind, principal, pricing } = loan;
  // A split only puts off what is owed already.
  if (!LENT_ANEW.includes(kind)) return true;
  const { monthly } = roomOnLine(bank, customerId, [loan, ...replacedBy(bank, loan)]);
  const tenor = isLimitedByTenor(bank, customerId, kind) ? pricing.tenor : Math.max(...TARIFFS[kind].tenors);
  return affordableOver(kind, monthly, tenor).gte(principal);
}

/** For a loan on the credit line that has waited for days, unless something has come between it and its customer. */
export function grantAfterWaiting(bank: Bank, loan: Loan): void {
  const { customerId, kind, createdAt: appliedAt } = loan;
  [loan.barredBy] = obstaclesTo(bank, customerId, kind, { appliedAt });
  const isGranted = !loan.barredBy && isAffordable(bank, loan);
  decideLoan(bank, loan, isGranted ? { outcome: 'GRANT' } : { outcome: 'REJECT', reason: 'CREDIT_RISK' });
}
