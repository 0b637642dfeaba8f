/*
 * Works out the figures by which securities are compared, and averages, ranks and sizes securities
 * with them. The figures share one signature, so `averageOf` and `rankBy` take whichever the
 * caller picks. Some depend on the bank's prices and so change over time, while others follow from
 * the instrument alone.
 */
import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentMarketCap } from '../../frame/schema.generated.ts';
import { DAY, later } from '../../frame/time.ts';
import type { Instrument } from '../instruments/catalogue.ts';
import { yearlyDividendOf } from '../instruments/payouts.ts';
import { priceOf } from '../instruments/prices.ts';
import { changeSince, dayChangeOf, volumeOf } from '../instruments/quotes.ts';
import { seededNumber } from '../instruments/seededNumber.ts';

/** A figure by which securities are compared. */
export type Figure = (bank: Bank, instrument: Instrument) => Decimal;

export const dayChange: Figure = (bank, instrument) => dayChangeOf(bank, instrument).percentageChange;

/**
 * A suspended security counts as untraded, which makes its turnover 0 as well.
 */
export const volume: Figure = (_, instrument) => new Decimal(instrument.isSuspended ? 0 : volumeOf(instrument));

export const turnover: Figure = (bank, instrument) => priceOf(bank, instrument.ric).times(volume(bank, instrument));

export const yearChange: Figure = (bank, instrument) => changeSince(bank, instrument, 12);

export const dividendYield: Figure = (_, instrument) => yearlyDividendOf(instrument);

export const weekChange: Figure = (bank, { ric }) => {
  // The same time of day a week ago, not that day's close. A rise from 30 to 31 since then gives
  // 3.33.
  const before = priceOf(bank, ric, later(bank.clock.now().toISOString(), -7 * DAY));
  return priceOf(bank, ric).minus(before).div(before).times(100).toDecimalPlaces(2);
};

/** In the market's currency, in millions. Rights are no company of their own. */
export const marketCapitalisation: Figure = (_, { ric, isRightsIssue }) =>
  new Decimal(isRightsIssue ? 0 : 10 ** (2.6 + seededNumber(ric, 'capitalisation') * 3.4)).toDecimalPlaces(0);

const LARGE_FROM = 100_000;
const MIDDLE_FROM = 10_000;

/**
 * Both limits belong to the larger class: 100,000 million is 'LC', 99,999 is 'MC' and 9,999 is
 * 'SC'. Rights, at 0, come out as 'SC'.
 */
export function marketCapOf(bank: Bank, instrument: Instrument): InvestmentMarketCap {
  const millions = marketCapitalisation(bank, instrument);
  if (millions.gte(LARGE_FROM)) return 'LC';
  return millions.gte(MIDDLE_FROM) ? 'MC' : 'SC';
}

/**
 * A plain mean without weights: -1, 2 and 4 give 1.67. With no instruments the sum is 0 and the
 * divisor 1, so the result is 0.
 */
export function averageOf(bank: Bank, instruments: readonly Instrument[], figure: Figure): Decimal {
  const figures = instruments.map((instrument) => figure(bank, instrument));
  return Decimal.sum(0, ...figures)
    .div(Math.max(1, figures.length))
    .toDecimalPlaces(2);
}

/** The highest first, or the lowest. Equal ones keep their order. */
export function rankBy(bank: Bank, instruments: readonly Instrument[], figure: Figure, isAscending = false) {
  // Each figure is computed once before sorting, and the caller's array keeps its order.
  return instruments
    .map((instrument) => ({ instrument, figure: figure(bank, instrument) }))
    .sort((a, b) => (isAscending ? a.figure.cmp(b.figure) : b.figure.cmp(a.figure)))
    .map(({ instrument }) => instrument);
}
