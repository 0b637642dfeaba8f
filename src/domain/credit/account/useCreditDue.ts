/*
 * Works out where a customer stands with the current statement, from the days past due, the
 * balances and the due date. The hook feeds the repayment details and today's date into a pure
 * function, which picks one state by a fixed order of checks.
 */
import { type Day, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { SHOW_PDD_REMINDER_CUTOFF_DAYS } from '../lendingConstants';
import type { CreditAccountStatementFragment, RepaidCreditAccountFragment } from '../repayment/repayment.generated';
import { useCreditRepaymentDetails } from '../repayment/useCreditRepaymentDetails';
import { checkDPDBlocked } from './checkDPDBlocked';

export type CreditDue = {
  /** CARRIED: the minimum was paid in time, and the rest costs interest. */
  state: 'NO_STATEMENT' | 'PAID' | 'DUE' | 'DUE_SOON' | 'CARRIED' | 'OVERDUE';
  /** Until the due date; 0 on the day itself and after it. */
  daysLeft: number;
  daysPastDue: number;
  /** What is late, when a newer statement asks for more than that. */
  overduePart?: number;
  isDPDBlocked: boolean;
};

export function getCreditDue(
  account: RepaidCreditAccountFragment,
  statement: CreditAccountStatementFragment | null | undefined,
  today: Day,
): CreditDue {
  const daysPastDue = account.creditAccountDpd.currentDpd;
  // Both dates are taken as Hong Kong days, so the time of day doesn't shift the count. It goes
  // negative after the due date.
  const daysToGo = statement
    ? toHongKongTime(toHongKongDay(statement.paymentDueDate)).diff(toHongKongTime(today), 'day')
    : 0;
  const due = {
    daysPastDue,
    daysLeft: Math.max(0, daysToGo),
    isDPDBlocked: checkDPDBlocked(account.creditAccountDpd),
  };
  // This comes first, so an overdue account is OVERDUE even without a statement.
  if (daysPastDue > 0) {
    const { pastDueBalance, remainingStatementBalance } = account.balances;
    // With 200 past due of 500 remaining, the part is 200; with 500 of 500 it is left out.
    const isPart = pastDueBalance.amount < remainingStatementBalance.amount;
    return { ...due, state: 'OVERDUE', overduePart: isPart ? pastDueBalance.amount : undefined };
  }
  if (!statement) return { ...due, state: 'NO_STATEMENT' };
  if (account.balances.remainingStatementBalance.amount === 0) return { ...due, state: 'PAID' };
  // Uses the unclamped count, as daysLeft is 0 both today and later.
  if (daysToGo < 0) return { ...due, state: 'CARRIED' };
  // With a cutoff of 4, a due date 4 days away is urgent and one 5 days away is not.
  const isUrgent = daysToGo <= SHOW_PDD_REMINDER_CUTOFF_DAYS && account.balances.remainingMinimumAmountDue.amount > 0;
  return { ...due, state: isUrgent ? 'DUE_SOON' : 'DUE' };
}

export function useCreditDue() {
  const details = useCreditRepaymentDetails();
  const today = useHongKongToday();
  return {
    ...details,
    due: details.creditAccount && getCreditDue(details.creditAccount, details.creditAccountStatement, today),
  };
}
