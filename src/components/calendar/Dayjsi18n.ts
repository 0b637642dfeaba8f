/*
 * Holds the one localiser that code outside components uses. `setLocale` replaces it, and the two
 * formatting functions pass their arguments on to whichever is current.
 */
import dayjs from 'dayjs';
import type { DateValue } from '#/components/dates/hongKongTime';
import { type AppStrings, SupportedLanguages } from '#/core/texts/languages';
import type { LocalizedCalendarFormat } from './calendarSpec';
import { createDateLocaliser } from './createDateLocaliser';
import type { LocalizedDayjsFormat } from './dateFormats';

let active = createDateLocaliser(SupportedLanguages.En, {});

/** Dates in the app's language. A component takes `useDayjsi18n`, which also redraws it when the language changes. */
export const Dayjsi18n = {
  // Also sets the date library's own locale, so dates formatted directly with it get the same
  // names.
  setLocale(locale: SupportedLanguages, appStrings: AppStrings = {}): void {
    active = createDateLocaliser(locale, appStrings);
    dayjs.locale(active.libraryLocale);
  },
  // Looks up `active` at each call. A direct reference to its method would stay with the first
  // language.
  getLocalisedFormat: (format: LocalizedDayjsFormat, date?: DateValue) => active.getLocalisedFormat(format, date),
  getCalendarDate: (date: DateValue, kind?: LocalizedCalendarFormat) => active.getCalendarDate(date, kind),
};
