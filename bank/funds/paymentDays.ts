import { addMonths, firstOfMonth } from '../frame/time.ts';
import { dividendFrequencyOf, type Fund, paysDividends } from './catalogue.ts';
import { dealingDayFrom } from './dealingDays.ts';

const QUARTERLY_MONTHS = ['03', '06', '09', '12'];

const paymentDays = new Map<string, string>();

/** The 20th, or the next dealing day. It is kept, since every value of a unit asks for it. */
export function paymentDayOf(day: string): string {
  const month = day.slice(0, 7);
  const paymentDay = paymentDays.get(month) ?? dealingDayFrom(`${month}-20`);
  paymentDays.set(month, paymentDay);
  return paymentDay;
}

const paymentDayBefore = (day: string) => paymentDayOf(addMonths(firstOfMonth(day), -1));

/** On or before `day`. */
export function lastPaymentDay(day: string): string {
  const ofThisMonth = paymentDayOf(day);
  return ofThisMonth <= day ? ofThisMonth : paymentDayBefore(day);
}

export const isMonthly = (fund: Fund) => dividendFrequencyOf(fund) === 'MONTHLY';

const isMonthOf = (fund: Fund, day: string) => isMonthly(fund) || QUARTERLY_MONTHS.includes(day.slice(5, 7));

export const paysOn = (fund: Fund, day: string) => paysDividends(fund) && !fund.isNew && isMonthOf(fund, day);

/** The latest payment day of a fund that pays dividends, by `day`. */
export function lastPaidOn(fund: Fund, day: string): string {
  let date = lastPaymentDay(day);
  while (!isMonthOf(fund, date)) date = paymentDayBefore(date);
  return date;
}
