import type { Dayjs } from 'dayjs';
import { DATE_FORMAT, toHongKongTime } from '#/components/dates/hongKongTime';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { isDaylightSavingMarketHours } from '../daylightSaving';

type TradingHours = { startHour: number; startMinute: number; endHour: number; endMinute: number };

const HONG_KONG_HOURS = { startHour: 1, startMinute: 0, endHour: 8, endMinute: 0 };
const US_SUMMER_HOURS = { startHour: 13, startMinute: 0, endHour: 20, endMinute: 0 };
const US_WINTER_HOURS = { startHour: 14, startMinute: 0, endHour: 21, endMinute: 0 };

/** When each market trades on a date, in UTC. */
export const getUtcTradingHours = (date: Dayjs): Record<InvestmentExchangeCountryCode, TradingHours> => ({
  [InvestmentExchangeCountryCode.Hk]: HONG_KONG_HOURS,
  [InvestmentExchangeCountryCode.Us]: isDaylightSavingMarketHours(date) ? US_SUMMER_HOURS : US_WINTER_HOURS,
});

/** The day of the session that is on or comes next, were there no holidays. Neither session passes midnight in UTC. */
export function getSessionDay(exchangeCountryCode: InvestmentExchangeCountryCode, now: Dayjs): Dayjs {
  const utcNow = now.utc();
  const { endHour, endMinute } = getUtcTradingHours(utcNow)[exchangeCountryCode];
  const isOver = !utcNow.isBefore(utcNow.startOf('day').hour(endHour).minute(endMinute));
  return toHongKongTime(utcNow.add(isOver ? 1 : 0, 'day').format(DATE_FORMAT));
}
