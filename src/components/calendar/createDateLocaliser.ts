/*
 * Turns dates into text for one language. `createDateLocaliser` gathers the translated names into
 * a locale for the date library, and its two methods convert a date to Hong Kong time, choose a
 * pattern and write it. For a calendar label the pattern depends on how many days the date lies
 * from today.
 */
import dayjs, { type Dayjs } from 'dayjs';
import english from 'dayjs/locale/en';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { type DateValue, getHKTNow, toHongKongTime } from '#/components/dates/hongKongTime';
import type { TextKey } from '#/core/texts/defineTexts';
import { getTranslation } from '#/core/texts/getTranslation';
import { type AppStrings, SupportedLanguages } from '#/core/texts/languages';
import { MONTHS, MONTHS_SHORT, SHORT_DAYS, WEEKDAYS } from './calendarNames';
import { type CalendarBucket, getCalendarSpec, type LocalizedCalendarFormat } from './calendarSpec';
import { getDatePatterns, getLongDateFormat, type LocalizedDayjsFormat } from './dateFormats';

// Provides the `Do` token, which the English `day` format needs for "22nd".
dayjs.extend(advancedFormat);
// Makes tokens such as `LT` expand to the `formats` of the locale.
dayjs.extend(localizedFormat);

const UNKNOWN_DATE = '--';
const DAYS_IN_WEEK = 7;

/**
 * The order of the checks matters. On 1 January the day before is still `lastDay`, because
 * neighbours come before the year. On 3 January, 30 December is `lastYear` although it is only
 * four days back, so its label shows the year.
 */
function getCalendarBucket(date: Dayjs): CalendarBucket {
  const today = getHKTNow().startOf('day');
  // Both sides are cut to the start of their day, so this counts calendar days: at 07:00, 23:59 of
  // the evening before is one day back.
  const daysAhead = date.startOf('day').diff(today, 'day');
  if (daysAhead === 0) return 'sameDay';
  if (Math.abs(daysAhead) === 1) return daysAhead > 0 ? 'nextDay' : 'lastDay';
  if (date.year() < today.year()) return 'lastYear';
  if (Math.abs(daysAhead) < DAYS_IN_WEEK) return daysAhead > 0 ? 'nextWeek' : 'lastWeek';
  // An invalid date ends here too, since its comparisons are all false, and `write` then shows it
  // as unknown.
  return 'sameElse';
}

export type DateLocaliser = Omit<ReturnType<typeof createDateLocaliser>, 'libraryLocale'>;

/** Writes dates in one language, always on Hong Kong's clock. */
export function createDateLocaliser(locale: SupportedLanguages, appStrings: AppStrings) {
  const names = (keys: readonly TextKey[]) => keys.map((key) => getTranslation(key, locale, appStrings));
  const isChinese = locale === SupportedLanguages.ZhHant;
  // Starts from the library's English locale and overrides it, so the spread has to come first.
  // Chinese also replaces the ordinal, giving 22日 instead of "22nd".
  const libraryLocale: ILocale = {
    ...english,
    name: isChinese ? 'hk' : 'en',
    months: names(MONTHS),
    monthsShort: names(MONTHS_SHORT),
    weekdays: names(WEEKDAYS),
    weekdaysShort: names(SHORT_DAYS),
    formats: getLongDateFormat(locale),
    ...(isChinese && { ordinal: (day) => `${day}日` }),
  };
  // The locale is set on this one date, so the result does not depend on the library's global
  // locale.
  const write = (date: Dayjs, pattern: string) =>
    date.isValid() ? date.locale(libraryLocale).format(pattern) : UNKNOWN_DATE;

  return {
    libraryLocale,
    /** Without a date, the present moment. */
    getLocalisedFormat(format: LocalizedDayjsFormat, date?: DateValue): string {
      return write(toHongKongTime(date), getDatePatterns(locale)[format]);
    },
    /** A label relative to today, such as "27 Dec, Tomorrow". */
    getCalendarDate(date: DateValue, kind?: LocalizedCalendarFormat): string {
      const time = toHongKongTime(date);
      const spec = getCalendarSpec(appStrings, locale, kind);
      return write(time, spec[getCalendarBucket(time)] ?? spec.sameElse);
    },
  };
}
