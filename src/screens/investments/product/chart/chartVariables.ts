/*
 * Turns a chart type and an instrument into the inputs of two price queries: one for charts of
 * hours, one for charts of days. An intraday range depends on the exchange's hours in UTC, on
 * weekends and on whether the session is still running, while virtual assets skip all of that.
 * Each mapping returns undefined for a chart type that it does not serve, and useStockPrices takes
 * this as the sign to use the other one.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { isWeekend } from '#/components/dates/comparisons';
import { DATE_FORMAT, getHKTNow } from '#/components/dates/hongKongTime';
import { HKT_UTC_HOURS_OFFSET } from '#/components/dates/offsets';
import {
  type HistoricalChartInput,
  type IntradayChartInput,
  InvestmentExchangeCountryCode,
  InvestmentHistoricalStockChartInterval,
  InvestmentIntradayStockChartInterval,
} from '#/core/graphql/schema.generated';
import { mapRicToExchangeCountryCode } from '#/domain/investments/instruments/markets';
import { isVASymbol } from '#/domain/investments/virtualAssets/symbols';
import { isDaylightSavingMarketHours } from '../../common/daylightSaving';
import { ChartType } from './ChartType';

type MarketHour = { startHour: number; startMinute: number; endHour: number; endMinute: number };
type TimeRange = { fromTime: Dayjs; toTime: Dayjs };

/** The hours that a chart of one day covers, in UTC: a little wider than those in which the market trades. */
export function getUtcMarketHour(date: Dayjs): Record<InvestmentExchangeCountryCode, MarketHour> {
  // While daylight saving lasts, the American window is 12:50 to 20:10; otherwise it is an hour
  // later, 13:50 to 21:10. Hong Kong's does not move.
  const shift = isDaylightSavingMarketHours(date) ? 0 : 1;
  return {
    [InvestmentExchangeCountryCode.Hk]: { startHour: 1, startMinute: 0, endHour: 8, endMinute: 10 },
    [InvestmentExchangeCountryCode.Us]: {
      startHour: 12 + shift,
      startMinute: 50,
      endHour: 20 + shift,
      endMinute: 10,
    },
  };
}

const MONDAY = 1;
const SUNDAY = 0;

/**
 * Days to step back to reach a weekday: from Monday 3 and from Sunday 2, both to Friday. Saturday
 * takes the default of 1, which is Friday too.
 */
function getDaysSinceLastSession(now: Dayjs): number {
  if (now.day() === MONDAY) return 3;
  return now.day() === SUNDAY ? 2 : 1;
}

/** The session that is under way, or the last one. Holidays count as trading days. */
export function getChartDataTimeRange(now: Dayjs, exchangeCountryCode: InvestmentExchangeCountryCode): TimeRange {
  // The hours are in UTC and are set on the day of `now`, so `now` has to be in UTC mode as well.
  const { startHour, startMinute, endHour, endMinute } = getUtcMarketHour(now)[exchangeCountryCode];
  const sessionOf = (day: Dayjs) => ({
    fromTime: day.startOf('day').hour(startHour).minute(startMinute),
    toTime: day.startOf('day').hour(endHour).minute(endMinute),
  });

  const today = sessionOf(now);
  // Monday 00:30 for Hong Kong is before 01:00, so the range is Friday 01:00 to 08:10.
  if (isWeekend(now) || now.isBefore(today.fromTime))
    return sessionOf(now.subtract(getDaysSinceLastSession(now), 'day'));
  // During a session the range ends now, so it grows with each call; after the close its end stays
  // fixed.
  return now.isAfter(today.toTime) ? today : { ...today, toTime: now };
}

/** Virtual assets trade around the clock: theirs is the last full day. */
export function getChartDataTimeRangeByRic(ric: string, now: Dayjs): TimeRange {
  if (isVASymbol(ric)) return { fromTime: now.subtract(1, 'day'), toTime: now };
  return getChartDataTimeRange(now, mapRicToExchangeCountryCode(ric));
}

export function mapChartTypeIntradayToInputVariables(
  chartType: ChartType,
  ric: string,
): IntradayChartInput | undefined {
  const now = isVASymbol(ric) ? getHKTNow() : dayjs.utc();
  const asVariables = ({ fromTime, toTime }: TimeRange, interval: InvestmentIntradayStockChartInterval) => ({
    ric,
    datetimeFrom: fromTime.toISOString(),
    datetimeTo: toTime.toISOString(),
    interval,
  });

  if (chartType === ChartType.OneDay) {
    return asVariables(getChartDataTimeRangeByRic(ric, now), InvestmentIntradayStockChartInterval.FiveMinutes);
  }
  // Eight days back in all: on 20 March the range starts on 12 March.
  if (chartType === ChartType.OneWeek) {
    const fromTime = now
      .subtract(1, 'week')
      .subtract(1, 'day')
      .hour(HKT_UTC_HOURS_OFFSET + 1);
    return asVariables({ fromTime, toTime: now }, InvestmentIntradayStockChartInterval.FifteenMinutes);
  }
  return undefined;
}

/**
 * OneDay and OneWeek have no entry, so the lookup gives undefined for them.
 */
const LOOK_BACKS: Partial<Record<ChartType, [count: number, unit: 'month' | 'year']>> = {
  OneMonth: [1, 'month'],
  ThreeMonths: [3, 'month'],
  OneYear: [1, 'year'],
  TwoYears: [2, 'year'],
  FiveYears: [5, 'year'],
};

/**
 * The caller adds the `ric`. Only a start date is sent, counted back from today in UTC.
 */
export function mapChartTypeHistoricalToInputVariables(
  chartType: ChartType,
): Omit<HistoricalChartInput, 'ric'> | undefined {
  const lookBack = LOOK_BACKS[chartType];
  return (
    lookBack && {
      dateFrom: dayjs
        .utc()
        .subtract(...lookBack)
        .format(DATE_FORMAT),
      interval:
        chartType === ChartType.FiveYears
          ? InvestmentHistoricalStockChartInterval.Monthly
          : InvestmentHistoricalStockChartInterval.Daily,
    }
  );
}
