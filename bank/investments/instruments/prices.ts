import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import { DAY, HOUR, MINUTE, SECOND } from '../../frame/time.ts';
import { wander } from '../../frame/wander.ts';
import { lastTradedAt, latestMoveAt, previousCloseAt } from '../../trading/market/hours.ts';
import { type Instrument, instrumentOf } from './catalogue.ts';
import { dividendInPriceAt } from './payouts.ts';
import { toGrid } from './priceGrid.ts';
import { seededNumber } from './seededNumber.ts';

/** A price that somebody set. The path goes on from there. */
interface Fixing {
  at: string;
  price: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    prices: { openedAt: string; isMoving: boolean; fixings: Record<string, Fixing[]> };
  }
}

const TICK = 5 * SECOND;

/** Each wave's length and height. No two lengths are in step, so the path does not repeat. */
const WAVES = [
  [53 * SECOND, 0.0004],
  [9.1 * MINUTE, 0.0012],
  [2.7 * HOUR, 0.004],
  [3.3 * DAY, 0.012],
  [17 * DAY, 0.03],
  [97 * DAY, 0.07],
  [611 * DAY, 0.12],
] as const;

function livelinessOf({ kind, assetType, isSuspended }: Instrument): number {
  if (isSuspended) return 0;
  if (kind === 'virtualAsset') return 1.6;
  if (kind === 'stock') return 1;
  return { MM: 0, BN: 0.12, MA: 0.4, EQ: 0.7, CO: 0.9, AL: 1.4 }[assetType ?? 'EQ'];
}

/** What a year adds on average, so that long charts differ: from a tenth less to a quarter more. */
const trendOf = (instrument: Instrument) =>
  (seededNumber(instrument.ric, 'trend') * 0.35 - 0.1) * Math.min(1, livelinessOf(instrument));

function swingAt(instrument: Instrument, instant: string): number {
  const time = Math.floor(Date.parse(latestMoveAt(instrument.market, instant)) / TICK) * TICK;
  const phase = seededNumber(instrument.ric, 'phase') * 2 * Math.PI;
  const waves = WAVES.map(([length, height], index) => height * wander(time / length, phase * (index + 1)));
  const swing = waves.reduce((total, wave) => total + wave) * livelinessOf(instrument);
  // Dividends are paid before the opening, and leave the price at once.
  const dividend = Math.min(dividendInPriceAt(instrument, time), dividendInPriceAt(instrument, Date.parse(instant)));
  return swing + (trendOf(instrument) * time) / (365 * DAY) + dividend;
}

function pathAt(bank: Bank, instrument: Instrument, at: string): Decimal {
  const { openedAt, isMoving, fixings } = bank.state.prices;
  const start = { at: openedAt, price: instrument.openingPrice };
  const fixing = fixings[instrument.ric]?.findLast((one) => one.at <= at) ?? start;
  const stands = !isMoving && at >= fixing.at;
  const swing = stands ? 0 : swingAt(instrument, at) - swingAt(instrument, fixing.at);
  return toGrid(instrument, Decimal.mul(fixing.price, Math.exp(swing)));
}

const nowOf = (bank: Bank) => bank.clock.now().toISOString();

/** The last traded price, now or at an instant of the past. */
export function priceOf(bank: Bank, ric: string, at = nowOf(bank)): Decimal {
  const instrument = instrumentOf(ric);
  return pathAt(bank, instrument, lastTradedAt(bank, instrument.market, at));
}

/** What a day's change is measured from. */
export function previousCloseOf(bank: Bank, ric: string): Decimal {
  const instrument = instrumentOf(ric);
  return pathAt(bank, instrument, previousCloseAt(instrument.market, nowOf(bank)));
}

/** When the present price came about, so that whatever waits for it falls due then. */
export function momentOfPrice(bank: Bank, ric: string): string {
  const now = nowOf(bank);
  const fixing = bank.state.prices.fixings[ric]?.findLast(({ at }) => at <= now)?.at ?? bank.state.prices.openedAt;
  const tick = new Date(Math.floor(Date.parse(now) / TICK) * TICK).toISOString();
  return bank.state.prices.isMoving && tick > fixing ? tick : fixing;
}

export interface PricePoint {
  time: string;
  price: Decimal;
}

/** A price at `from` and after every `interval` milliseconds, up to `to`, where the caller wants one. */
export function historyOf(
  bank: Bank,
  ric: string,
  { from, to, interval }: { from: string; to: string; interval: number },
  isWanted = (_time: string) => true,
): PricePoint[] {
  const instrument = instrumentOf(ric);
  const count = Math.max(0, Math.floor((Date.parse(to) - Date.parse(from)) / interval) + 1);
  return Array.from({ length: count }, (_, index) => new Date(Date.parse(from) + index * interval).toISOString())
    .filter(isWanted)
    .map((time) => ({ time, price: pathAt(bank, instrument, time) }));
}

/** For practice and tests. */
export function setPrice(bank: Bank, ric: string, price: Decimal.Value): void {
  const instrument = instrumentOf(ric);
  const fixing = { at: nowOf(bank), price: toGrid(instrument, new Decimal(price)).toFixed() };
  const { fixings } = bank.state.prices;
  fixings[instrument.ric] = [...(fixings[instrument.ric] ?? []), fixing];
}

/** A company has given its shareholders this part of what a share is worth. Prices that stand do not fall either. */
export function lowerPrice(bank: Bank, ric: string, part: Decimal.Value): void {
  if (!bank.state.prices.isMoving) return;
  setPrice(bank, ric, pathAt(bank, instrumentOf(ric), nowOf(bank)).times(Decimal.sub(1, part)));
}

export function openExchanges(bank: Bank): void {
  bank.state.prices = { openedAt: nowOf(bank), isMoving: bank.hasMovingRates, fixings: {} };
  bank.state.keepsMarketHours = false;
}
