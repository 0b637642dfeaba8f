import type { Dayjs } from 'dayjs';
import { DATE_FORMAT, toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useNowEach } from '#/components/dates/useNow';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTradingCalendarQuery } from './tradingCalendar.generated';
import { getNextValidTradingDate } from './tradingDays';
import { getSessionDay } from './tradingHours';

const LONGEST_ORDER_IN_DAYS = 90;

type TradingCalendarDays = {
  /** Every day in the range without trading, weekends included. */
  disabledDates: readonly string[];
  startDate: Dayjs;
  endDate: Dayjs;
};

const isWeekend = (date: Dayjs) => date.day() === 0 || date.day() === 6;

const onWeekday = (date: Dayjs) =>
  getNextValidTradingDate(
    date,
    [date, date.add(1, 'day')].filter(isWeekend).map((day) => day.format(DATE_FORMAT)),
  );

/** The days for which a market takes orders. Until they are known, the range goes from weekday to weekday. */
export function useTradingCalendarDays(
  exchangeCountryCode: InvestmentExchangeCountryCode,
  isEnabled: boolean,
): TradingCalendarDays {
  const today = toHongKongTime(useHongKongToday());
  const now = toHongKongTime(useNowEach('hour'));
  const { data } = useTradingCalendarQuery({ variables: { input: { exchangeCountryCode } }, skip: !isEnabled });
  const calendar = data?.tradingCalendar;

  return {
    disabledDates: calendar?.closedDays ?? [],
    startDate: calendar ? toHongKongTime(calendar.startDate) : onWeekday(getSessionDay(exchangeCountryCode, now)),
    endDate: calendar ? toHongKongTime(calendar.endDate) : onWeekday(today.add(LONGEST_ORDER_IN_DAYS, 'day')),
  };
}
