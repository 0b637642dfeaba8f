import type { Bank } from '../../frame/bank.ts';
import type { BorrowingObstacle } from '../../frame/schema.generated.ts';
import { decideLoan } from '../accounts/decisions.ts';
import type { Loan } from '../accounts/loans.ts';
import { obstaclesTo } from './mayBorrow.ts';

/** The application is one of those that they count. */
const OF_ITSELF: readonly BorrowingObstacle[] = [
  'PENDING_CASH_LOAN_UNDER_REVIEW',
  'TOO_MANY_LOANS',
  'NO_LOAN_TO_TOP_UP',
];

/** For a loan on the credit line that has waited for days, unless something has come between it and its customer. */
export function grantAfterWaiting(bank: Bank, loan: Loan): void {
  const { customerId, kind, createdAt: overdueSince } = loan;
  loan.barredBy = obstaclesTo(bank, customerId, kind, { overdueSince }).find(
    (obstacle) => !OF_ITSELF.includes(obstacle),
  );
  decideLoan(bank, loan, loan.barredBy ? { outcome: 'REJECT', reason: 'CREDIT_RISK' } : { outcome: 'GRANT' });
}
