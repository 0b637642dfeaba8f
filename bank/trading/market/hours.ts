import type { Bank } from '../../frame/bank.ts';
import type { Market } from '../../investments/instruments/catalogue.ts';
import {
  latestSessionDay,
  marketDayOf,
  nextTradingDay,
  previousTradingDay,
  sessionOf,
  tradingDayFrom,
} from './calendar.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Whether markets close at night and on holidays. For practice they are open at any hour. */
    keepsMarketHours: boolean;
  }
}

export const setMarketHours = (bank: Bank, isKept: boolean): void => {
  bank.state.keepsMarketHours = isKept;
};

/** This instant, or the next opening when the market is closed then. */
export function openingFrom(bank: Bank, market: Market, instant: string): string {
  if (!bank.state.keepsMarketHours) return instant;
  const day = tradingDayFrom(market, marketDayOf(market, instant));
  const { opensAt, closesAt } = sessionOf(market, day);
  if (instant < opensAt) return opensAt;
  return instant < closesAt ? instant : sessionOf(market, nextTradingDay(market, day)).opensAt;
}

export const isOpen = (bank: Bank, market: Market, instant = bank.clock.now().toISOString()): boolean =>
  openingFrom(bank, market, instant) === instant;

/** This instant in a session, else the last close. Prices move in sessions alone, also where one can trade at any hour. */
export function latestMoveAt(market: Market, instant: string): string {
  const { closesAt } = sessionOf(market, latestSessionDay(market, instant));
  return instant < closesAt ? instant : closesAt;
}

/** This instant, or the last close when the market is closed then. */
export const lastTradedAt = (bank: Bank, market: Market, instant: string): string =>
  isOpen(bank, market, instant) ? instant : latestMoveAt(market, instant);

/** The close before the latest session, whose chart is the day's: what a day's change is measured from. */
export const previousCloseAt = (market: Market, instant: string): string =>
  sessionOf(market, previousTradingDay(market, latestSessionDay(market, instant))).closesAt;
