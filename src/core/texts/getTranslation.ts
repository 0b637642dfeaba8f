import './commonTexts';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { builtInText, type TextKey } from './defineTexts';
import { formatMessage, type TextParams } from './formatMessage';
import type { AppStrings, SupportedLanguages } from './languages';

/** The content service's text, else the built-in one. */
export function findText(key: string, locale: SupportedLanguages, appStrings: AppStrings): string | undefined {
  return appStrings[key]?.[locale] || builtInText(key, locale) || undefined;
}

export function getTranslation(
  key: TextKey,
  locale: SupportedLanguages,
  appStrings: AppStrings,
  params?: TextParams,
): string {
  const text = findText(key, locale, appStrings);
  if (text !== undefined) return formatMessage(text, params);
  Logger.warn(`Missing translation for "${key}"`, {}, { squad: Squad.FEAS, journey: Journey.TRANSLATION });
  // The key ends in a word of the bank's that is newer than the app, such as a status.
  return '–';
}
