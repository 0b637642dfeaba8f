import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { isToday } from './comparisons';
import type { DateValue } from './hongKongTime';

export function formatActivityDate(date: DateValue): string {
  return Dayjsi18n.getLocalisedFormat(isToday(date) ? 'timeDayMonth' : 'smartFormat', date);
}

export function formatActivityDetailDate(date: DateValue): string {
  return Dayjsi18n.getLocalisedFormat('timeDayMonthYear', date);
}

function formatDayMonthYear(date: DateValue): string {
  return Dayjsi18n.getLocalisedFormat('dayMonthYear', date);
}

export const formatStatementDate = formatDayMonthYear;
export const formatSavingSimulatorGoalDate = formatDayMonthYear;
export const formatCalendarDurationDate = formatDayMonthYear;
export const formatCalendarDate = formatDayMonthYear;
