import { SupportedLanguages } from '#/core/texts/languages';

/** Each language under its own name, whatever the app's language is. */
export const languageMap: Record<SupportedLanguages, string> = {
  [SupportedLanguages.En]: 'English',
  [SupportedLanguages.ZhHant]: '繁體中文',
};

export const languageOptions = Object.values(SupportedLanguages).map((language) => ({
  key: language,
  value: language,
  label: languageMap[language],
}));

export const getLanguageOption = (locale: string) => languageOptions.find(({ key }) => key === locale);
