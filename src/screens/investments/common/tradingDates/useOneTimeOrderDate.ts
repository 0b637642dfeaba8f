import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useNowEach } from '#/components/dates/useNow';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { getNextValidTradingDate, getOneTimeOrderBaseDate } from './tradingDays';
import { useTradingCalendarDays } from './useTradingCalendarDays';

/** The day on which a single basket order runs, as the instant at which it begins in Hong Kong. */
export function useOneTimeOrderDate(): Date {
  const { disabledDates, startDate } = useTradingCalendarDays(InvestmentExchangeCountryCode.Us, true);
  const earliest = getOneTimeOrderBaseDate(toHongKongTime(useNowEach('hour')));
  // The calendar lists no closed days before the one on which it begins.
  return getNextValidTradingDate(earliest.isBefore(startDate) ? startDate : earliest, disabledDates).toDate();
}
