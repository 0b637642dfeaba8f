import type { AppThunk } from '#/core/state/types';
import type { SupportedLanguages } from '#/core/texts/languages';
import { Dayjsi18n } from './Dayjsi18n';

/** Switches all dates to a language, with the month and day names of the content strings. */
export function setCalendarLocale(locale: SupportedLanguages): AppThunk<void> {
  return (_dispatch, getState) => Dayjsi18n.setLocale(locale, getState().app.appStrings);
}
