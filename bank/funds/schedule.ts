/*
 * Works out when an order placed now is cut off, executed and settled, and what of that is
 * published for a fund.
 */
import type { Bank } from '../frame/bank.ts';
import type { MutualFundOrderSide } from '../frame/schema.generated.ts';
import { addDays, HOUR, later, startOfDay } from '../frame/time.ts';
import type { Fund } from './catalogue.ts';
import { dealingDayFrom } from './dealingDays.ts';

/** Orders until half past two in the afternoon get the value of the same day. */
const CUT_OFF = 14.5 * HOUR;
const EXECUTION = 21 * HOUR;
const SETTLEMENT = 12 * HOUR;
/**
 * In dealing days, counted from the day of execution and not from the day the order was placed.
 */
const DAYS_TO_SETTLE = { BUY: 2, SELL: 4 };

export interface Schedule {
  /** The cut-off. */
  placementTime: string;
  executionDate: string;
  settlementDate: string;
}

export function scheduleOf(bank: Bank, side: MutualFundOrderSide): Schedule {
  const now = bank.clock.now().toISOString();
  const today = bank.clock.today();
  // At exactly 14:30 it is too late. Both sides are compared as text, which holds only while they
  // share one format of time.
  const isInTime = now < later(startOfDay(today), CUT_OFF);
  // An order after the cut-off, or on a day without dealing, moves to the next dealing day and
  // gets that day's cut-off too.
  const day = dealingDayFrom(isInTime ? today : addDays(today, 1));
  return {
    placementTime: later(startOfDay(day), CUT_OFF),
    executionDate: later(startOfDay(day), EXECUTION),
    settlementDate: later(startOfDay(dealingDayFrom(day, DAYS_TO_SETTLE[side])), SETTLEMENT),
  };
}

/** What the fund house tells of it. */
export const publishedSchedule = (fund: Fund, { settlementDate, ...schedule }: Schedule) => ({
  ...schedule,
  settlementDate: fund.hasNoSettlementDate ? null : settlementDate,
});
