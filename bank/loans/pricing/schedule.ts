import { Decimal } from 'decimal.js';
import { charged, settled } from '../../frame/rounding.ts';
import { addMonths, HOUR, later, startOfDay } from '../../frame/time.ts';

export interface ScheduleTerms {
  readonly principal: Decimal.Value;
  readonly tenor: number;
  /** The monthly flat rate. */
  readonly interestRate: Decimal.Value;
  readonly initialFee: Decimal.Value;
  readonly holidayMonths?: number;
}

export interface ScheduledInstalment {
  /** From 1. */
  readonly number: number;
  /** How many months after the start it falls due. */
  readonly month: number;
  readonly principal: string;
  readonly interest: string;
  readonly fee: string;
  readonly total: string;
  /** What is left of the principal after it. */
  readonly remainingPrincipal: string;
}

export const monthlyInterestOf = ({ principal, interestRate }: ScheduleTerms) =>
  settled(Decimal.mul(principal, interestRate));

export const monthlyRepaymentOf = (terms: ScheduleTerms) =>
  charged(Decimal.div(terms.principal, terms.tenor)).plus(monthlyInterestOf(terms));

/**
 * Equal instalments, of which the first also carries the fee and the last is smaller by the rounding. The interest is
 * spread over them by the Rule of 78.
 */
export function scheduleOf(terms: ScheduleTerms): ScheduledInstalment[] {
  const { tenor, holidayMonths = 0 } = terms;
  const monthly = monthlyRepaymentOf(terms);
  const allInterest = monthlyInterestOf(terms).times(tenor);
  const interestOfLast = (count: number) => settled(allInterest.times(count * (count + 1)).div(tenor * (tenor + 1)));

  let remaining = new Decimal(terms.principal);
  return Array.from({ length: tenor }, (_, index) => {
    const left = tenor - index;
    const interest = interestOfLast(left).minus(interestOfLast(left - 1));
    const principal = left === 1 ? remaining : monthly.minus(interest);
    const fee = new Decimal(index === 0 ? terms.initialFee : 0);
    remaining = remaining.minus(principal);
    return {
      number: index + 1,
      month: holidayMonths + index + 1,
      principal: principal.toFixed(),
      interest: interest.toFixed(),
      fee: fee.toFixed(),
      total: principal.plus(interest).plus(fee).toFixed(),
      remainingPrincipal: remaining.toFixed(),
    };
  });
}

/** Instalments are charged at 22:00 in Hong Kong, so that one is still ahead during its own day. */
export const datedScheduleOf = (terms: ScheduleTerms, startDay: string) =>
  scheduleOf(terms).map((instalment) => ({
    ...instalment,
    dueAt: later(startOfDay(addMonths(startDay, instalment.month)), 22 * HOUR),
  }));
