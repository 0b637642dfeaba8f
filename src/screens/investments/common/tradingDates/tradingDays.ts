import type { Dayjs } from 'dayjs';
import { DATE_FORMAT, getHKTNow } from '#/components/dates/hongKongTime';

/** Later than this, an order for today would reach an open US market too late. */
const LAST_ORDER_HOUR = 21;

export function getOneTimeOrderBaseDate(now = getHKTNow()): Dayjs {
  return now.startOf('day').add(now.hour() >= LAST_ORDER_HOUR ? 1 : 0, 'day');
}

/** The date itself, or the first one after it that is not listed. */
export function getNextValidTradingDate(date: Dayjs, disabledDates: readonly string[]): Dayjs {
  let next = date;
  while (disabledDates.includes(next.format(DATE_FORMAT))) next = next.add(1, 'day');
  return next;
}
