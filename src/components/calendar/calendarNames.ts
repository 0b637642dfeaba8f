/*
 * Lists the text keys of month and weekday names in the order in which the date library numbers
 * them, with January and Sunday at 0, so a changed order would put wrong names on dates.
 */
import './texts';
import type { TextKey } from '#/core/texts/defineTexts';

// biome-ignore format: six to a line
const MONTH_NAMES = [
  'january', 'february', 'march', 'april', 'may', 'june',
  'july', 'august', 'september', 'october', 'november', 'december',
] as const;
/**
 * These words are the ends of text keys, such as `calendar.weekday.sunday`, and are not shown
 * themselves.
 */
const DAY_NAMES = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

/** January first. */
export const MONTHS: readonly TextKey[] = MONTH_NAMES.map((name) => `calendar.month.${name}` as const);
export const MONTHS_SHORT: readonly TextKey[] = MONTH_NAMES.map((name) => `calendar.monthShort.${name}` as const);

/** Sunday first. */
export const WEEKDAYS: readonly TextKey[] = DAY_NAMES.map((name) => `calendar.weekday.${name}` as const);
export const SHORT_DAYS: readonly TextKey[] = DAY_NAMES.map((name) => `calendar.weekdayShort.${name}` as const);

export const zhHantYearTranslation = '年';
