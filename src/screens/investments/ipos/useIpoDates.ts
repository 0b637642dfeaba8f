/*
 * Turns an offering's date strings into localised text through the calendar's formats: a date
 * alone, or time and date apart.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';

export function useIpoDates() {
  const dates = useDayjsi18n();
  const formatDateOnly = (date: string) => dates.getLocalisedFormat('dayMonthYear', date);
  return {
    formatDateOnly,
    formatTimeAndDate: (date: string) => ({
      time: dates.getLocalisedFormat('time', date),
      date: formatDateOnly(date),
    }),
  };
}
