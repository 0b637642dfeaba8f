/*
 * Gathers what can be told about one instrument at the present moment, with `quoteOf` joining the
 * pieces. Prices, changes and ranges follow the bank's clock along the price path, so they move
 * with time. Scores, signals and volume are drawn from `seededNumber` by ric and a purpose word,
 * so they come out the same at every call and need no storage. Changing one of those words changes
 * the figure for every instrument.
 */
import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentMarketStatus } from '../../frame/schema.generated.ts';
import { addDays, addMonths, MINUTE } from '../../frame/time.ts';
import { firstListingOf, isYetToBeListed, pricedSince } from '../../trading/ipos/offerings.ts';
import { latestSessionDay, sessionOf } from '../../trading/market/calendar.ts';
import { isOpen, lastTradedAt } from '../../trading/market/hours.ts';
import { priceRecordsOf } from '../charts/priceHistory.ts';
import type { Instrument } from './catalogue.ts';
import { stepAbove, stepBelow } from './priceGrid.ts';
import { historyOf, previousCloseOf, priceOf } from './prices.ts';
import { seededNumber } from './seededNumber.ts';

const MAX_SIGNAL_SCORE = 12;

/** Instruments that no analyst follows. */
const hasSignals = ({ ric, kind, isRightsIssue }: Instrument) =>
  kind !== 'virtualAsset' && !isRightsIssue && seededNumber(ric, 'signals') > 0.08;

/**
 * Null where no signals exist. Otherwise each term has a score of its own, because the term is
 * part of the seed.
 */
export function technicalSummaryOf(instrument: Instrument) {
  if (!hasSignals(instrument)) return null;
  // Stretches a number from 0 up to 1 over -12 to 12: 0.75 becomes 0.5, and then a score of 6.
  const scoreOf = (term: string) => ({
    score: Math.round((seededNumber(instrument.ric, term) * 2 - 1) * MAX_SIGNAL_SCORE),
  });
  return { shortTerm: scoreOf('short'), mediumTerm: scoreOf('medium'), longTerm: scoreOf('long') };
}

/** A fixed day: a company does not list later because the clock has moved on. */
const NEWEST_LISTING = '2025-01-02';

/** In percent, with two places. */
const changeInPercent = (from: Decimal, to: Decimal) => to.minus(from).div(from).times(100).toDecimalPlaces(2);

export function dayChangeOf(bank: Bank, { ric }: Instrument) {
  const price = priceOf(bank, ric);
  const close = previousCloseOf(bank, ric);
  // A close of 50 and a price of 51 give a net change of 1 and 2 percent. The division holds
  // because `toGrid` keeps every price at one interval or more, so the close is never 0.
  return { price, netChange: price.minus(close), percentageChange: changeInPercent(close, price) };
}

/** How far an instrument has moved since so many months ago, in percent. */
export function changeSince(bank: Bank, { ric }: Instrument, months: number): Decimal {
  const now = bank.clock.now().toISOString();
  // Only the date goes back; the time of day is put back on unchanged. One month before
  // 2025-03-15T02:30:00.000Z is 2025-02-15T02:30:00.000Z.
  const then = `${addMonths(now.slice(0, 10), -months)}${now.slice(10)}`;
  return changeInPercent(priceOf(bank, ric, then), priceOf(bank, ric));
}

function rangeOf(bank: Bank, { ric }: Instrument, period: { from: string; to: string; interval: number }) {
  const since = pricedSince(bank, ric);
  // An empty array makes `flatMap` drop a point, here those from before the instrument had a
  // price.
  const prices = historyOf(bank, ric, period).flatMap(({ time, price }) => (time < since ? [] : price));
  // The present price closes the gap after the last point and keeps the list from being empty.
  // With points every 5 minutes from 09:30, a range up to 09:42 ends at 09:40, and a high reached
  // since then would be missed.
  const all = [...prices, priceOf(bank, ric)];
  return { high: Decimal.max(...all), low: Decimal.min(...all) };
}

/** The records of a year, which no shorter chart exceeds, and what today has added to them. */
export function yearRangeOf(bank: Bank, instrument: Instrument, today: { high: Decimal; low: Decimal }) {
  const { highPrices, lowPrices } = priceRecordsOf(bank, instrument);
  // Without a record, today's own high and low stand in. A record of 80 and a high today of 82
  // give 82.
  return {
    highPrice52Weeks: Decimal.max(highPrices.record52Week ?? today.high, today.high),
    lowPrice52Weeks: Decimal.min(lowPrices.record52Week ?? today.low, today.low),
  };
}

/**
 * Whole numbers from 1 to 10: 0.37 gives 1 + 3 = 4. The seeded number stays below 1, so 11 cannot
 * come up.
 */
const scoreOutOfTen = ({ ric }: Instrument, subject: string) => 1 + Math.floor(seededNumber(ric, subject) * 10);

const INDUSTRY_GROUPS = {
  ACADEMIC_AND_EDUCATIONAL_SERVICES: 'EDUCATION',
  BASIC_MATERIALS: 'MINING_AND_CHEMICALS',
  CONSUMER_CYCLICALS: 'RETAIL_TRAVEL_AND_CARS',
  CONSUMER_NON_CYCLICALS: 'FOOD_AND_DRINK',
  ENERGY: 'OIL_GAS_AND_RENEWABLES',
  FINANCIALS: 'BANKING_AND_INSURANCE',
  GOVERNMENT_ACTIVITY: 'PUBLIC_SERVICES',
  HEALTHCARE: 'MEDICINE_AND_CARE',
  INDUSTRIALS: 'TRANSPORT_AND_MACHINERY',
  INSTITUTIONS_ASSOCIATIONS_AND_ORGANIZATIONS: 'MUTUAL_SOCIETIES',
  REAL_ESTATE: 'PROPERTY',
  TECHNOLOGY: 'SOFTWARE_AND_DEVICES',
  UTILITIES: 'POWER_GAS_AND_WATER',
};

/**
 * An instrument without a sector gets that same empty value back instead of a lookup.
 */
export const industryGroupOf = ({ sector }: Instrument) => sector && INDUSTRY_GROUPS[sector];

function marketStatusOf(bank: Bank, { ric, market, isSuspended }: Instrument): InvestmentMarketStatus {
  // Comes before the opening hours, so a suspended or unlisted instrument never reads as open.
  if (isSuspended || isYetToBeListed(bank, ric)) return 'SUSPENDED';
  return isOpen(bank, market) ? 'OPEN' : 'CLOSED';
}

/** Shares changed hands since the opening. */
export const volumeOf = ({ ric, market }: Instrument) =>
  Math.round(10 ** (4.5 + seededNumber(ric, 'volume') * (market === 'HK' ? 3.2 : 2.8)));

/** The latest session that has begun, as far as it has come: what a chart of the day shows. */
const latestSessionOf = (bank: Bank, { market }: Instrument) => {
  const now = bank.clock.now().toISOString();
  const { opensAt, closesAt } = sessionOf(market, latestSessionDay(market, now));
  // Compared as text, which orders instants rightly only while both are written in the same ISO
  // form.
  const isOver = closesAt <= now;
  return { from: opensAt, to: isOver ? closesAt : now };
};

function scoresOf(instrument: Instrument) {
  const scores = {
    earningScore: scoreOutOfTen(instrument, 'earnings'),
    fundamentalScore: scoreOutOfTen(instrument, 'fundamentals'),
    relativeValuationScore: scoreOutOfTen(instrument, 'valuation'),
    riskScore: scoreOutOfTen(instrument, 'risk'),
    priceMomentumScore: scoreOutOfTen(instrument, 'momentum'),
    insiderTradingScore: scoreOutOfTen(instrument, 'insiders'),
  };
  const all = Object.values(scores);
  // The mean of the six scores, rounded: 7, 4, 9, 2, 6 and 5 add up to 33, and 5.5 becomes 6.
  return { srPlusScore: Math.round(all.reduce((total, score) => total + score, 0) / all.length), ...scores };
}

function listingDateOf(bank: Bank, ric: string): string | null {
  if (isYetToBeListed(bank, ric)) return null;
  // Without a recorded first listing, the date falls up to 9000 days before the fixed day; a
  // seeded 0.5 gives 4500 days.
  return firstListingOf(bank, ric) ?? addDays(NEWEST_LISTING, -Math.round(seededNumber(ric, 'listing') * 9000));
}

/** New shares have only the price at which they were offered. */
const NOT_TRADED_YET = {
  lastTradeDateTime: null,
  closePrice: null,
  openPrice: null,
  bid: null,
  ask: null,
  volume: null,
  netChange: null,
  percentageChange: null,
  previousSessionNetChange: null,
  todayHighPrice: null,
  todayLowPrice: null,
  highPrice52Weeks: null,
  lowPrice52Weeks: null,
  percentageChange1Month: null,
  percentageChange3Months: null,
  percentageChange1Year: null,
};

export function quoteOf(bank: Bank, instrument: Instrument) {
  const { ric, kind, market, isSuspended, sector, theme } = instrument;
  // The price is taken out because it goes out as `lastTradePrice`; what is left in `change` is
  // spread under its own names.
  const { price, ...change } = dayChangeOf(bank, instrument);
  const now = bank.clock.now().toISOString();
  const session = latestSessionOf(bank, instrument);
  const today = rangeOf(bank, instrument, { ...session, interval: 5 * MINUTE });
  // Functions, so that each past price is worked out only when its field is called for. ETFs carry
  // the same three again in `etfData`.
  const pastChanges = {
    percentageChange1Month: () => changeSince(bank, instrument, 1),
    percentageChange3Months: () => changeSince(bank, instrument, 3),
    percentageChange1Year: () => changeSince(bank, instrument, 12),
  };

  // The order of the spreads matters: `NOT_TRADED_YET` comes last so that its nulls replace the
  // figures worked out above it, while `lastTradePrice` stays. Spreading `false` adds nothing,
  // which is how other kinds go without the stock scores.
  return {
    ric,
    lastTradePrice: price,
    lastTradeDateTime: lastTradedAt(bank, market, now),
    marketStatus: marketStatusOf(bank, instrument),
    closePrice: previousCloseOf(bank, ric),
    openPrice: priceOf(bank, ric, session.from),
    bid: isSuspended ? null : stepBelow(instrument, price),
    ask: isSuspended ? null : stepAbove(instrument, price),
    volume: isSuspended ? 0 : volumeOf(instrument),
    ...change,
    previousSessionNetChange: change.netChange.toFixed(),
    todayHighPrice: today.high,
    todayLowPrice: today.low,
    ...yearRangeOf(bank, instrument, today),
    ...pastChanges,
    technicalSummary: technicalSummaryOf(instrument),
    ...(kind === 'stock' && scoresOf(instrument)),
    listingDate: listingDateOf(bank, ric),
    industrySector: sector,
    industryGroup: industryGroupOf(instrument),
    etfData: kind === 'etf' ? { themestrategy: theme, ...pastChanges } : null,
    ...(isYetToBeListed(bank, ric) && NOT_TRADED_YET),
  };
}
