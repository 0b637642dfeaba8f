/*
 * Turns dates into screen texts by choosing a named format and leaving the wording to a localiser.
 * The activity list always goes through the shared `Dayjsi18n`; the other formatters take a
 * localiser as an argument and fall back to the shared one.
 */
import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { isToday } from './comparisons';
import type { DateValue } from './hongKongTime';

// A component hands in `useDayjsi18n()`, so that its dates follow the language.

/** Nothing uses it yet. */
export function formatActivityDate(date: DateValue): string {
  // Today's entries need no year. Which day is today is decided in Hong Kong, not on the phone.
  return Dayjsi18n.getLocalisedFormat(isToday(date) ? 'timeDayMonth' : 'smartFormat', date);
}

export function formatActivityDetailDate(date: DateValue, dates: DateLocaliser = Dayjsi18n): string {
  return dates.getLocalisedFormat('timeDayMonthYear', date);
}

function formatDayMonthYear(date: DateValue, dates: DateLocaliser = Dayjsi18n): string {
  return dates.getLocalisedFormat('dayMonthYear', date);
}

/**
 * These four names share one function, so a change to `formatDayMonthYear` reaches all of them.
 */
export const formatStatementDate = formatDayMonthYear;
export const formatSavingSimulatorGoalDate = formatDayMonthYear;
export const formatCalendarDurationDate = formatDayMonthYear;
export const formatCalendarDate = formatDayMonthYear;
