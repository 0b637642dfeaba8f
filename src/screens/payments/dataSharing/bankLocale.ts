/*
 * Maps English to `Locale.En` and any other app language to `Locale.ZhHk`.
 */
import { Locale } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';

export const toBankLocale = (language: SupportedLanguages) =>
  language === SupportedLanguages.En ? Locale.En : Locale.ZhHk;
