/*
 * Works out what stays on a statement once an amount is split off it, which kind of split that
 * makes, and the formatted amount and date that the texts need. An amount above the balance gives
 * a negative rest and still counts as `SPLIT_BALANCE`.
 */
import { Decimal } from 'decimal.js';
import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import type { SplittableStatementFragment } from '#/domain/loans/splitStatement/splitStatement.generated';
import { SplitStatementType } from './splitStatementSteps';

/** What splitting an amount leaves of the statement, with the values that its texts take. */
export function describeSplit(
  { remainingBalance, paymentDueDate }: SplittableStatementFragment,
  amount: number,
  dates: DateLocaliser,
) {
  // Decimal arithmetic keeps cents exact: 0.3 less 0.1 is 0.2 here, where plain numbers give
  // 0.19999999999999998.
  const rest = Decimal.sub(remainingBalance, amount);
  return {
    rest: rest.toNumber(),
    type: rest.gt(0) ? SplitStatementType.SPLIT_AND_REPAY : SplitStatementType.SPLIT_BALANCE,
    values: { amount: inHkd(rest.toNumber()), date: formatStatementDate(paymentDueDate, dates) },
  };
}
