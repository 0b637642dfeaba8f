import { SupportedLanguages } from '#/core/texts/languages';

export type LocalizedPair = { english: string; chinese?: string | null };

/** An empty Chinese text stays empty. */
export const getLocalizedString = (locale: SupportedLanguages, { english, chinese }: LocalizedPair): string =>
  locale === SupportedLanguages.ZhHant ? (chinese ?? english) : english;

/** An empty Chinese text gives way to the English one. */
export const getLocalized = (locale: SupportedLanguages, pair: LocalizedPair): string =>
  getLocalizedString(locale, pair) || pair.english;
