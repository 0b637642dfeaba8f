import { HKT_UTC_HOURS_OFFSET } from './offsets';
import { twoDigits } from './twoDigits';

// These run on the UI thread while a chart is scrubbed, so they use neither the date library nor
// translations, and each is defined before the functions that call it.

/** Digits in UTC: "YYYYMMDD", optionally followed by "HHmm". */
type ChartTimestamp = string | number;

export const FALLBACK_VALUE = '--';

export const MONTH_SHORT_LABEL = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

function readDigits(timestamp: ChartTimestamp, from: number, to: number): number {
  'worklet';
  return Number.parseInt(String(timestamp).slice(from, to), 10);
}

export function withFallback<Key extends string, Value>(
  record: Record<Key, Value | null | undefined>,
  fallback: Value,
): Record<Key, Value> {
  'worklet';
  const entries = Object.entries(record).map(([key, value]) => [
    key,
    String(value ?? 'NaN') === 'NaN' ? fallback : value,
  ]);
  return Object.fromEntries(entries);
}

/** The month counts from 0. */
export function getDayMonthYear(timestamp: ChartTimestamp) {
  'worklet';
  return {
    day: readDigits(timestamp, 6, 8),
    month: readDigits(timestamp, 4, 6) - 1,
    year: readDigits(timestamp, 0, 4),
  };
}

export function getFullDateHKT(timestamp: ChartTimestamp) {
  'worklet';
  const { day, month, year } = getDayMonthYear(timestamp);
  const hour = readDigits(timestamp, 8, 10) || 0;
  const minute = readDigits(timestamp, 10, 12) || 0;
  const clock = new Date(Date.UTC(year, month, day, hour + HKT_UTC_HOURS_OFFSET, minute));
  return withFallback(
    {
      year: String(clock.getUTCFullYear()),
      month: twoDigits(clock.getUTCMonth() + 1),
      monthName: MONTH_SHORT_LABEL[clock.getUTCMonth()],
      day: twoDigits(clock.getUTCDate()),
      hour: twoDigits(clock.getUTCHours()),
      minute: twoDigits(clock.getUTCMinutes()),
    },
    FALLBACK_VALUE,
  );
}

export function formatAsFullDateTime(timestamp: ChartTimestamp): string {
  'worklet';
  const { day, month, year, hour, minute } = getFullDateHKT(timestamp);
  return `${day}-${month}-${year} ${hour}:${minute} HKT`;
}

export function formatAsDayMonthYear(timestamp: ChartTimestamp): string {
  'worklet';
  const { day, month, year } = getDayMonthYear(timestamp);
  const date = new Date(Date.UTC(year, month, day));
  if (Number.isNaN(date.getTime())) return FALLBACK_VALUE;
  return `${twoDigits(date.getUTCDate())}-${twoDigits(date.getUTCMonth() + 1)}-${date.getUTCFullYear()}`;
}

function formatAsTime(timestamp: ChartTimestamp): string {
  'worklet';
  const { hour, minute } = getFullDateHKT(timestamp);
  return `${hour}:${minute}`;
}

function formatAsDayMonth(timestamp: ChartTimestamp): string {
  'worklet';
  const { day, month } = getFullDateHKT(timestamp);
  return `${day}-${month}`;
}

/** By chart period, the label under the first and the last point. Figures only, so they suit both languages. */
export const legendFormatters = {
  OneDay: formatAsTime,
  OneWeek: formatAsDayMonth,
  OneMonth: formatAsDayMonthYear,
  ThreeMonths: formatAsDayMonthYear,
  OneYear: formatAsDayMonthYear,
  TwoYears: formatAsDayMonthYear,
  FiveYears: formatAsDayMonthYear,
};

/** By chart period, the label of the point under the finger. Only the two shortest have times of day. */
export const timestampFormatters = { ...legendFormatters, OneDay: formatAsFullDateTime, OneWeek: formatAsFullDateTime };
