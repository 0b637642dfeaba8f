import { Decimal } from 'decimal.js';
import { addDays, addMonths, firstOfMonth, HOUR, later, startOfDay } from '../../frame/time.ts';
import { isTradingDay } from '../../trading/market/calendar.ts';
import type { Instrument } from './catalogue.ts';
import { seededNumber } from './seededNumber.ts';

/**
 * In percent a year. About a third pay nothing, and neither do rights, virtual assets, or funds of derivatives. Funds for
 * high dividends pay more than most.
 */
export function yearlyDividendOf({
  ric,
  market,
  isRightsIssue,
  theme,
  etfTypeByKiv = 'EQUITY_ETF',
}: Instrument): Decimal {
  if (market === 'DA' || isRightsIssue || etfTypeByKiv !== 'EQUITY_ETF') return new Decimal(0);
  const seed = seededNumber(ric, 'dividend yield');
  return Decimal.max(0, theme === 'HE' ? 4 + seed * 2 : seed * 9 - 3).toDecimalPlaces(2);
}

const MONTHS_BETWEEN = 3;
const PAYMENT_DAY = 18;

/** What is paid at a time, as a share of the price. */
export const quarterlyRateOf = (instrument: Instrument): Decimal =>
  yearlyDividendOf(instrument).div(100).times(MONTHS_BETWEEN).div(12);

const sumOfCodes = (text: string) => [...text].reduce((total, letter) => total + letter.charCodeAt(0), 0);

/** In any one month, a third of the stocks that pay dividends at all. */
export const paysIn = (instrument: Instrument, day: string) =>
  yearlyDividendOf(instrument).gt(0) &&
  sumOfCodes(instrument.ric) % MONTHS_BETWEEN === Number(day.slice(5, 7)) % MONTHS_BETWEEN;

/** The 18th, or the next day on which both markets trade. */
function paymentDayOf(day: string): string {
  const markets = ['HK', 'US'] as const;
  let candidate = `${day.slice(0, 8)}${PAYMENT_DAY}`;
  while (!markets.every((market) => isTradingDay(market, candidate))) candidate = addDays(candidate, 1);
  return candidate;
}

export function nextDividendDayAfter(today: string): string {
  const day = paymentDayOf(today);
  return day > today ? day : paymentDayOf(addMonths(firstOfMonth(today), 1));
}

/** Before the market opens: whoever holds the shares then is paid. */
export const payoutOn = (day: string): string => later(startOfDay(day), 9 * HOUR);

const monthOf = (year: number, month: number) => year * 12 + month;

const payouts = new Map<number, number>();

/** When the dividends of a month of `monthOf` are paid. It is kept, since every price asks for it. */
function payoutIn(month: number): number {
  const known = payouts.get(month);
  if (known !== undefined) return known;
  const payout = Date.parse(payoutOn(paymentDayOf(addMonths('2000-01-01', month - monthOf(2000, 1)))));
  payouts.set(month, payout);
  return payout;
}

/** What a stock pays at a time, as a logarithm, and the remainder of its months. Prices ask for both, so they are kept. */
const schedules = new Map<string, { gain: number; remainder: number }>();

function scheduleOf(instrument: Instrument) {
  const known = schedules.get(instrument.ric);
  if (known) return known;
  const gain = instrument.isSuspended ? 0 : Math.log1p(quarterlyRateOf(instrument).toNumber());
  const schedule = { gain, remainder: sumOfCodes(instrument.ric) % MONTHS_BETWEEN };
  schedules.set(instrument.ric, schedule);
  return schedule;
}

/**
 * What the next dividend adds to the price by then, as a logarithm. It builds up from one payment to the next and is
 * gone with it, so that nobody gains by holding a share for that moment alone.
 */
export function dividendInPriceAt(instrument: Instrument, time: number): number {
  const { gain, remainder } = scheduleOf(instrument);
  if (gain === 0) return 0;
  const date = new Date(time);
  // Nothing is paid at a month's turn, so it doesn't matter whose month this is.
  const thisMonth = monthOf(date.getUTCFullYear(), date.getUTCMonth() + 1);
  const latest = thisMonth - ((thisMonth - remainder) % MONTHS_BETWEEN);
  const last = payoutIn(latest) <= time ? latest : latest - MONTHS_BETWEEN;
  const [from, to] = [payoutIn(last), payoutIn(last + MONTHS_BETWEEN)];
  return (gain * (time - from)) / (to - from);
}
