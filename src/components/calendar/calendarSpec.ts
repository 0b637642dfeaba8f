/*
 * Chooses the patterns for dates that are labelled by their distance from today. `getCalendarSpec`
 * joins the date patterns of a language with translated words such as "today", and the kind of
 * label decides which parts are used. It formats nothing: the caller finds the bucket of a date
 * and takes its pattern from here.
 */
import './texts';
import { getTranslation } from '#/core/texts/getTranslation';
import { type AppStrings, SupportedLanguages } from '#/core/texts/languages';
import { getDatePatterns } from './dateFormats';

export const LocalizedCalendarFormat = {
  Payment: 'Payment',
  SubAccountGoal: 'SubAccountGoal',
  Notification: 'Notification',
} as const;
export type LocalizedCalendarFormat = keyof typeof LocalizedCalendarFormat;

export type CalendarBucket = 'sameDay' | 'nextDay' | 'nextWeek' | 'lastDay' | 'lastWeek' | 'lastYear' | 'sameElse';

/** A pattern for each distance from today. A bucket that is left out takes `sameElse`. */
type CalendarSpec = Partial<Record<CalendarBucket, string>> & { sameElse: string };

export function getCalendarSpec(
  appStrings: AppStrings,
  locale: SupportedLanguages,
  kind?: LocalizedCalendarFormat,
): CalendarSpec {
  const { dayMonth, dayMonthYear, time, timeDayMonth } = getDatePatterns(locale);
  // Square brackets mark literal text in a pattern. Those within the word go first, because a `]`
  // inside it would end the literal early and leave the rest to be read as tokens.
  const word = (name: 'today' | 'tomorrow' | 'yesterday' | 'next' | 'now') =>
    `[${getTranslation(`calendar.relativeUnit.${name}`, locale, appStrings).replace(/[[\]]/g, '')}]`;

  const isChinese = locale === SupportedLanguages.ZhHant;
  const gap = isChinese ? ' ' : ', ';

  // Today's notifications show the time alone, as in "06:05". All others add day and month, as in
  // "16 Mar, 06:05".
  if (kind === LocalizedCalendarFormat.Notification) {
    return { sameDay: time, lastDay: timeDayMonth, lastWeek: timeDayMonth, sameElse: timeDayMonth };
  }
  // `lastDay` is left out, so yesterday takes `sameElse` and reads "14 Mar 2027" without a word
  // beside it.
  if (kind === LocalizedCalendarFormat.Payment || kind === LocalizedCalendarFormat.SubAccountGoal) {
    return {
      sameDay: kind === LocalizedCalendarFormat.Payment ? word('now') : `${dayMonthYear}${gap}${word('today')}`,
      nextDay: `${dayMonthYear}${gap}${word('tomorrow')}`,
      nextWeek: dayMonthYear,
      sameElse: dayMonthYear,
    };
  }
  // English writes "Next Sunday" with a space, Chinese 下一個星期日 without one.
  const wordGap = isChinese ? '' : ' ';
  // `dddd` stays outside the brackets, so that the library fills in the weekday.
  return {
    sameDay: `${dayMonth}${gap}${word('today')}`,
    nextDay: `${dayMonth}${gap}${word('tomorrow')}`,
    nextWeek: `${dayMonth}${gap}${word('next')}${wordGap}dddd`,
    lastDay: `${dayMonth}${gap}${word('yesterday')}`,
    lastWeek: `${dayMonth}${gap}dddd`,
    lastYear: `${dayMonthYear}${gap}dddd`,
    sameElse: `${dayMonth}${gap}dddd`,
  };
}
