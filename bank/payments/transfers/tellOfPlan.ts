import type { Decimal } from 'decimal.js';
import type { Wording } from '../../content/DomainContent.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Context } from '../../frame/domain.ts';
import type { PaymentScheduleInput } from '../../frame/schema.generated.ts';
import { tellOfDeed } from '../../identity/stepUp.ts';
import { nextDayOf, paymentsLeftOf, type Timetable } from './instructions.ts';

type Planned = Timetable & { readonly order: { readonly amount: string } };
type Change = { readonly amount: Decimal; readonly schedule: PaymentScheduleInput };

/** Another rhythm counts as more, and so does a later end. */
export function paysMore(current: Planned, { amount, schedule: wanted }: Change): boolean {
  const { schedule, order } = current;
  const { frequency, endDate, numberOfTransactions } = wanted;
  const left = paymentsLeftOf(current);
  return (
    amount.gt(order.amount) ||
    (frequency ?? null) !== (schedule.frequency ?? null) ||
    Boolean(schedule.endDate && !(endDate && endDate <= schedule.endDate)) ||
    Boolean(left && !(numberOfTransactions && numberOfTransactions <= left))
  );
}

/** The customer may count on the time until the next day, and an earlier one can bring more payments until the end. */
export const paysSooner = (current: Planned, { schedule: wanted }: Change): boolean =>
  wanted.startDate < (nextDayOf(current) ?? '');

interface Plan {
  /** Nothing for what is paid once, now. */
  readonly schedule?: PaymentScheduleInput | null;
  /** The customer has vouched for whoever is paid, or pays them no more, and no sooner, than before. */
  readonly isExpected: boolean;
  readonly summary: Wording;
}

/**
 * For whatever is planned without a step-up, which tells by itself. The limit for payees who aren’t registered holds a
 * single payment to one day’s worth, but a plan takes it anew on each of its days. A push alone would reach only the
 * phone on which it was made.
 */
export function tellOfPlan(context: Context, { schedule, isExpected, summary }: Plan): void {
  if (schedule && !isExpected) tellOfDeed(context.bank, currentCustomer(context), summary);
}
