import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { PaymentScheduleInput } from '../../frame/schema.generated.ts';
import { later, MINUTE, startOfDay } from '../../frame/time.ts';
import { refusal } from '../refusal.ts';
import { checkSchedule, nextDayOf, type Timetable } from '../transfers/instructions.ts';

export const tooLate = () => new BankError('ERR_PAY_308', 'The payment has been made, or is being prepared.');

/** From a minute before its day until it is made, a payment can be neither changed nor stopped. */
export function checkNotFrozen(bank: Bank, timetable: Timetable): void {
  const day = nextDayOf(timetable);
  if (day && later(bank.clock.now(), MINUTE) >= startOfDay(day)) throw tooLate();
}

/** `wanted` describes the payments that are still to come. */
export function changeTimetable(bank: Bank, current: Timetable, wanted: PaymentScheduleInput): Timetable {
  checkNotFrozen(bank, current);
  if (wanted.startDate === bank.clock.today()) throw refusal('DateIsToday');
  checkSchedule(bank, wanted);

  const { schedule, runs, misses } = current;
  const keepsItsDays =
    wanted.startDate === nextDayOf(current) && (wanted.frequency ?? null) === (schedule.frequency ?? null);
  if (!keepsItsDays) return { schedule: { ...wanted }, runs: 0, misses: undefined };

  // Counted from its first day, a rule for the 30th returns to the 30th after February.
  const made = runs - (misses?.total ?? 0);
  const numberOfTransactions = wanted.numberOfTransactions && made + wanted.numberOfTransactions;
  return {
    schedule: { ...wanted, startDate: schedule.startDate, numberOfTransactions },
    runs,
    misses: misses && { ...misses, inARow: 0 },
  };
}
