export const SupportedLanguages = { En: 'en-US', ZhHant: 'zh-Hant' } as const;
export type SupportedLanguages = (typeof SupportedLanguages)[keyof typeof SupportedLanguages];

export function isSupportedLanguage(value: unknown): value is SupportedLanguages {
  return value === SupportedLanguages.En || value === SupportedLanguages.ZhHant;
}

/** Texts from the content service, by identifier. They override the built-in ones. */
export type AppStrings = Record<string, Partial<Record<SupportedLanguages, string | null>> | undefined>;
