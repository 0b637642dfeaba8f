/*
 * Holds the patterns behind each named date format, in English and in Chinese. `getDatePatterns`
 * picks the set for a language, and `getLongDateFormat` builds the library's long-date tokens from
 * that same set, so a changed pattern shows up in both.
 */
import { SupportedLanguages } from '#/core/texts/languages';

/**
 * Each value equals its key, so a plain string such as 'day' is accepted as a format as well.
 */
export const LocalizedDayjsFormat = {
  dayMonthYear: 'dayMonthYear',
  dayMonth: 'dayMonth',
  dayFullMonth: 'dayFullMonth',
  monthYear: 'monthYear',
  fullMonthYear: 'fullMonthYear',
  fullMonth: 'fullMonth',
  month: 'month',
  monthShortYear: 'monthShortYear',
  day: 'day',
  time: 'time',
  timeDayMonth: 'timeDayMonth',
  timeDayMonthYear: 'timeDayMonthYear',
  smartFormat: 'smartFormat',
} as const;
export type LocalizedDayjsFormat = keyof typeof LocalizedDayjsFormat;

/**
 * Requires every format in each language: a new name does not compile until both sets have it.
 */
type Patterns = Readonly<Record<LocalizedDayjsFormat, string>>;

const ENGLISH: Patterns = {
  dayMonthYear: 'D MMM YYYY',
  dayMonth: 'D MMM',
  dayFullMonth: 'D MMMM',
  monthYear: 'MMM YYYY',
  fullMonthYear: 'MMMM YYYY',
  fullMonth: 'MMMM',
  month: 'MMM',
  monthShortYear: 'MMM ’YY',
  day: 'Do',
  time: 'HH:mm',
  timeDayMonth: 'D MMM, HH:mm',
  timeDayMonthYear: 'D MMM YYYY, HH:mm',
  smartFormat: 'D MMM YYYY, HH:mm',
};

/**
 * The characters 年, 月 and 日 are not tokens, so they need no brackets. Months are written as
 * numbers, which is why `fullMonth` and `month` are the same here.
 */
const HONG_KONG_CHINESE: Patterns = {
  dayMonthYear: 'YYYY年M月D日',
  dayMonth: 'M月D日',
  dayFullMonth: 'M月D日',
  monthYear: 'YYYY年M月',
  fullMonthYear: 'YYYY年M月',
  fullMonth: 'M月',
  month: 'M月',
  monthShortYear: 'YY年M月',
  day: 'D日',
  time: 'HH:mm',
  timeDayMonth: 'M月D日 HH:mm',
  timeDayMonthYear: 'YYYY年M月D日 HH:mm',
  smartFormat: 'YYYY年M月D日 HH:mm',
};

/**
 * Any locale other than Chinese gets the English patterns.
 */
export function getDatePatterns(locale: string): Patterns {
  return locale === SupportedLanguages.ZhHant ? HONG_KONG_CHINESE : ENGLISH;
}

/** The date library's long-date tokens. None of them is a time of day, not even "LT". */
export function getLongDateFormat(locale: string) {
  // Upper and lower case are separate tokens, so both are listed. `L` leaves out the year, while
  // `LL` and `LT` include it.
  const { dayMonth, dayMonthYear, fullMonthYear, monthYear } = getDatePatterns(locale);
  return {
    LT: dayMonthYear,
    LTS: dayMonth,
    L: dayMonth,
    l: dayMonth,
    LL: dayMonthYear,
    ll: dayMonthYear,
    LLL: dayMonthYear,
    lll: dayMonthYear,
    LLLL: fullMonthYear,
    llll: monthYear,
  };
}
