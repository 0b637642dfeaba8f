export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

// Hong Kong keeps no summer time, so a fixed offset is exact.
const HONG_KONG_OFFSET = 8 * HOUR;

export const later = (instant: Date | string, ms: number): string =>
  new Date(new Date(instant).getTime() + ms).toISOString();

/** The Hong Kong day of an instant, as "YYYY-MM-DD". */
export const dayOf = (instant: Date | string): string => later(instant, HONG_KONG_OFFSET).slice(0, 10);

export const startOfDay = (day: string): string => later(day, -HONG_KONG_OFFSET);

/**
 * The last moment of a day. What holds until a day ends here, in the records and for the app, so that whoever shows the
 * end names the right day.
 */
export const endOfDay = (day: string): string => later(day, DAY - HONG_KONG_OFFSET - 1);

export const addDays = (day: string, days: number): string => later(day, days * DAY).slice(0, 10);

export const daysBetween = (from: string, to: string): number => (Date.parse(to) - Date.parse(from)) / DAY;

export const firstOfMonth = (day: string): string => `${day.slice(0, 7)}-01`;

/** Keeps the day of the month, or takes the last day of a shorter month. */
export function addMonths(day: string, months: number): string {
  const date = new Date(day);
  const year = date.getUTCFullYear();
  const month = date.getUTCMonth() + months;
  const lastDay = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  const result = new Date(Date.UTC(year, month, Math.min(date.getUTCDate(), lastDay)));
  return result.toISOString().slice(0, 10);
}

/** As `addMonths`, but the last day of a month leads to the last day of another. */
export function addMonthsKeepingMonthEnd(day: string, months: number): string {
  const nextDay = addDays(day, 1);
  return nextDay.endsWith('-01') ? addDays(addMonths(nextDay, months), -1) : addMonths(day, months);
}

/** Whole years. In a common year, a birthday on 29 February falls on the 28th, as it does in the app. */
export function ageOn(dateOfBirth: string, day: string): number {
  const years = Number(day.slice(0, 4)) - Number(dateOfBirth.slice(0, 4));
  return day < addMonths(dateOfBirth, 12 * years) ? years - 1 : years;
}
