import type { Dayjs } from 'dayjs';
import { SUNDAY } from '#/components/dates/comparisons';

const MARCH = 2;
const NOVEMBER = 10;

function getFirstSundayOfMonth(date: Dayjs, month: number): Dayjs {
  const first = date.startOf('year').month(month);
  return first.add((7 - first.day() + SUNDAY) % 7, 'day');
}

/** Whether US markets keep their summer hours. The days begin in the date's own zone. */
export function isDaylightSavingMarketHours(date: Dayjs): boolean {
  // The clocks change on a Sunday, so the first trading day with new hours is the Monday.
  const from = getFirstSundayOfMonth(date, MARCH).add(8, 'day').valueOf();
  const to = getFirstSundayOfMonth(date, NOVEMBER).valueOf();
  return from <= date.valueOf() && date.valueOf() <= to;
}
