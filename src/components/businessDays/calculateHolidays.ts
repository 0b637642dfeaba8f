/*
 * Turns a year's festivals into its sorted holidays: first the nominal dates, then one pass that
 * moves those on a Sunday or a taken day.
 */
import { SUNDAY } from '#/components/dates/comparisons';
import { type Day, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import type { Festivals } from './festivals';

/** The law's rule: a holiday that falls on a Sunday or on another holiday moves to the next free day. */
export function calculateHolidays(year: number, festivals: Festivals): Day[] {
  const on = (monthDay: string, ...offsets: number[]) =>
    offsets.map((offset) => toHongKongTime(`${year}-${monthDay}`).add(offset, 'day'));
  // The numbers are offsets in days: Easter on 04-16 gives the 14th, 15th and 17th. The order of
  // the entries does not change which days end up taken.
  const occasions = [
    ...['01-01', '05-01', '07-01', '10-01', '12-25', '12-26'].flatMap((monthDay) => on(monthDay, 0)),
    ...on(festivals.lunarNewYear, 0, 1, 2),
    ...on(festivals.easter, -2, -1, 1),
    ...on(festivals.chingMing, 0),
    ...on(festivals.buddha, 0),
    ...on(festivals.tuenNg, 0),
    ...on(festivals.midAutumn, 1),
    ...on(festivals.chungYeung, 0),
  ];

  const days = new Set<Day>();
  for (let date of occasions) {
    // Loops, since the next day may be taken too: in 2033 Christmas Day is a Sunday and moves to
    // the 26th, which pushes that day's own holiday to the 27th.
    while (date.day() === SUNDAY || days.has(toHongKongDay(date))) date = date.add(1, 'day');
    days.add(toHongKongDay(date));
  }
  return [...days].sort();
}
