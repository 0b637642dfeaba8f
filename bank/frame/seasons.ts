import { addDays, dayOf, daysBetween, later, startOfDay } from './time.ts';

/** The first and the last day, counted from the bank's first. */
export type Days = readonly [first: number, last: number];

export interface Period {
  readonly from: string;
  /** The first moment that no longer counts. */
  readonly until: string;
}

export const DAYS_OF_REST = 7;

/**
 * What is planned in days from the bank's first one comes round: a while after its last day it begins anew, so that the
 * bank never runs out of offers. What was over on the first day is history, and stays over.
 */
export function seasonAt([first, last]: Days, day: number, rest = DAYS_OF_REST): Days {
  const length = last - first + 1;
  const second = last + 1 + rest;
  if (last < 0 || day < second) return [first, last];
  const start = second + Math.floor((day - second) / (length + rest)) * (length + rest);
  return [start, start + length - 1];
}

/** The season that runs at an instant, or else the latest one. */
export function periodAt(openedOn: string, days: Days, at: Date | string, rest?: number): Period {
  const [first, last] = seasonAt(days, daysBetween(openedOn, dayOf(at)), rest);
  return { from: startOfDay(addDays(openedOn, first)), until: startOfDay(addDays(openedOn, last + 1)) };
}

export const isWithin = ({ from, until }: Period, at: Date | string): boolean => {
  const instant = later(at, 0);
  return from <= instant && instant < until;
};

/** An end as screens get it: the last moment of the last day, so that its date is that of the day. */
export const lastMomentOf = ({ until }: Period): string => later(until, -1);
