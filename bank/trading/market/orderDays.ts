import type { Bank } from '../../frame/bank.ts';
import { addDays } from '../../frame/time.ts';
import type { Market } from '../../investments/instruments/catalogue.ts';
import { marketDayOf, nextTradingDay, previousTradingDay, sessionOf, tradingDayFrom } from './calendar.ts';

/** How long an order can stay open. */
const LONGEST_ORDER_IN_DAYS = 90;

/** The day of the session that is on or comes next. */
export function sessionDayFrom(market: Market, instant: string): string {
  const day = tradingDayFrom(market, marketDayOf(market, instant));
  return instant < sessionOf(market, day).closesAt ? day : nextTradingDay(market, day);
}

/** The first and the last day that an order can be good till. */
export function orderDaysOf(bank: Bank, market: Market) {
  const startDate = sessionDayFrom(market, bank.clock.now().toISOString());
  return { startDate, endDate: previousTradingDay(market, addDays(startDate, LONGEST_ORDER_IN_DAYS + 1)) };
}
