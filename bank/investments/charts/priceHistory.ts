import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import type { IntradayChartInput } from '../../frame/schema.generated.ts';
import { addDays, addMonths, DAY, later, MINUTE } from '../../frame/time.ts';
import { pricedSince } from '../../trading/ipos/offerings.ts';
import {
  isTradingDay,
  latestSessionDay,
  marketDayOf,
  previousTradingDay,
  sessionOf,
} from '../../trading/market/calendar.ts';
import type { Instrument } from '../instruments/catalogue.ts';
import { historyOf, type PricePoint, priceOf } from '../instruments/prices.ts';

const INTERVALS = { FIVE_MINUTES: 5 * MINUTE, FIFTEEN_MINUTES: 15 * MINUTE };

/** No chart needs more; a longer span is cut at its start. */
const LONGEST_INTRADAY = 14 * DAY;

/** Companies that are new to the market have no prices from before. */
function isListedBy(bank: Bank, { ric }: Instrument) {
  const since = pricedSince(bank, ric);
  return ({ time }: PricePoint) => time >= since;
}

function isInSession({ market }: Instrument, time: string): boolean {
  const day = marketDayOf(market, time);
  const { opensAt, closesAt } = sessionOf(market, day);
  return isTradingDay(market, day) && opensAt <= time && time <= closesAt;
}

export function intradayPrices(
  bank: Bank,
  instrument: Instrument,
  input: Omit<IntradayChartInput, 'ric'>,
): PricePoint[] {
  const interval = INTERVALS[input.interval];
  const end = Math.min(Date.parse(input.datetimeTo), bank.clock.now().getTime());
  const earliest = Math.max(Date.parse(input.datetimeFrom), end - LONGEST_INTRADAY);
  const pricesBetween = (first: number, last: number) => {
    // On full steps, so that the next answer repeats these points.
    const from = new Date(Math.ceil(first / interval) * interval).toISOString();
    const to = new Date(last).toISOString();
    const isTraded = (time: string) => isInSession(instrument, time);
    return historyOf(bank, instrument.ric, { from, to, interval }, isTraded).filter(isListedBy(bank, instrument));
  };

  const prices = pricesBetween(earliest, end);
  if (prices.length > 0) return prices;
  // The app does not know holidays: the session before one is what it would want.
  const { market } = instrument;
  const { opensAt, closesAt } = sessionOf(market, previousTradingDay(market, marketDayOf(market, new Date(end))));
  return pricesBetween(Date.parse(opensAt), Date.parse(closesAt));
}

/** The last is that of the latest session, whose price is the present one. */
function closingDays(bank: Bank, { market }: Instrument, from: string, isMonthly: boolean): string[] {
  const last = latestSessionDay(market, bank.clock.now().toISOString());
  const days: string[] = [];
  for (let step = 0, day = from; day < last; step++, day = isMonthly ? addMonths(from, step) : addDays(from, step)) {
    if (isMonthly || isTradingDay(market, day)) days.push(day);
  }
  return [...days, last];
}

/**
 * What a day closed at, or has come to. New York closes at another hour in summer, so the close of a day is asked for,
 * not a step of 24 hours.
 */
function closeOn(bank: Bank, { ric, market }: Instrument, day: string): PricePoint {
  const time = sessionOf(market, day).closesAt;
  const isLatest = day === latestSessionDay(market, bank.clock.now().toISOString());
  return { time, price: isLatest ? priceOf(bank, ric) : priceOf(bank, ric, time) };
}

export function historicalPrices(
  bank: Bank,
  instrument: Instrument,
  { dateFrom, interval }: { dateFrom: string; interval: 'DAILY' | 'MONTHLY' },
): PricePoint[] {
  return closingDays(bank, instrument, dateFrom, interval === 'MONTHLY')
    .map((day) => closeOn(bank, instrument, day))
    .filter(isListedBy(bank, instrument));
}

/** How far back each period reaches, in days, and how closely it is looked at: as its chart is drawn. */
const RECORD_PERIODS = {
  recordAllTime: [3650, 30],
  record5Year: [1825, 15],
  record52Week: [364, 1],
  record1Month: [30, 1],
  record10Day: [14, 'FIFTEEN_MINUTES'],
  record5Day: [7, 'FIFTEEN_MINUTES'],
} as const;

/** The records that the latest session had to beat. */
export function priceRecordsOf(bank: Bank, instrument: Instrument) {
  const { market } = instrument;
  const lastDay = previousTradingDay(market, latestSessionDay(market, bank.clock.now().toISOString()));
  const to = sessionOf(market, lastDay).closesAt;
  const closesOf = (days: number, step: number) =>
    Array.from({ length: Math.floor(days / step) + 1 }, (_, index) =>
      closeOn(bank, instrument, addDays(lastDay, -index * step)),
    );
  // From the shortest, so that a longer period never has the smaller record.
  const periods = Object.entries(RECORD_PERIODS)
    .reverse()
    .map(([period, [days, step]]) => {
      const history =
        typeof step === 'string'
          ? intradayPrices(bank, instrument, { datetimeFrom: later(to, -days * DAY), datetimeTo: to, interval: step })
          : closesOf(days, step).filter(isListedBy(bank, instrument));
      return { period, prices: history.map(({ price }) => price) };
    });
  const pick = (extreme: 'max' | 'min') => {
    let record: Decimal | undefined;
    const entries = periods.map(({ period, prices }) => {
      const [first, ...others] = record ? [record, ...prices] : prices;
      record = first && Decimal[extreme](first, ...others);
      return [period, record] as const;
    });
    return Object.fromEntries(entries);
  };
  return { highPrices: pick('max'), lowPrices: pick('min') };
}
