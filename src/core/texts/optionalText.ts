import { useTypedSelector } from '#/core/state/hooks';
import { formatMessage, type TextParams } from './formatMessage';
import { findText } from './getTranslation';
import type { AppStrings, SupportedLanguages } from './languages';
import { useLocale } from './useLocale';

/** For texts that editors may leave out: "" when the text is missing, blank or only repeats its key. */
export function optionalText(key: string, locale: SupportedLanguages, appStrings: AppStrings, params?: TextParams) {
  const text = findText(key, locale, appStrings);
  return !text?.trim() || text === key ? '' : formatMessage(text, params);
}

export function useOptionalText() {
  const locale = useLocale();
  const appStrings = useTypedSelector((state) => state.app.appStrings);
  return (key: string, params?: TextParams) => optionalText(key, locale, appStrings, params);
}
