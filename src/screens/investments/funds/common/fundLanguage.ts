/*
 * Translates the app's locale into the language code that fund data uses, and picks the matching
 * text out of a record with one text per language.
 */
import { MutualFundLanguage } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';

/**
 * Partial on purpose: a locale without an entry gives undefined, and callers have to cope with
 * that.
 */
const LANGUAGES: Partial<Record<string, MutualFundLanguage>> = {
  [SupportedLanguages.En]: MutualFundLanguage.En,
  [SupportedLanguages.ZhHant]: MutualFundLanguage.Zh,
};

export const getMutualFundLanguageByAppLocale = (locale: SupportedLanguages) => LANGUAGES[locale];

export const useMutualFundLanguage = () => getMutualFundLanguageByAppLocale(useLocale());

/** For texts that come in every language: `textOf(record)` is the one to show. */
export function useFundText() {
  // Falls back to English, so the returned function always has a language to look up.
  const language = useMutualFundLanguage() ?? MutualFundLanguage.En;
  return (text: Readonly<Record<MutualFundLanguage, string>> | null | undefined) => text?.[language] ?? '';
}
