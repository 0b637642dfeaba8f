/*
 * Finds the survey texts that match the app's language among the translations sent with a question
 * or choice. Both exported functions go through pick and yield undefined when nothing matches.
 */
import { ConversationSurveyLanguageTag } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';

type Translation = { languageTag: ConversationSurveyLanguageTag; title?: string | null; description?: string | null };

/**
 * A locale that is not listed has no tag, so it finds no translation at all.
 */
const LANGUAGE_TAGS = new Map<string, ConversationSurveyLanguageTag>([
  [SupportedLanguages.En, ConversationSurveyLanguageTag.EnUs],
  [SupportedLanguages.ZhHant, ConversationSurveyLanguageTag.ZhHant],
]);

/** No other language steps in for one that is missing. */
const pick = (locale: string, translations: readonly Translation[]) =>
  translations.find(({ languageTag }) => languageTag === LANGUAGE_TAGS.get(locale));

/**
 * An empty or null title becomes undefined, while the description is passed on as it is, null
 * included.
 */
export function extractTitleDescriptionFromQuestionTranslation(locale: string, translations: readonly Translation[]) {
  const translation = pick(locale, translations);
  return { title: translation?.title || undefined, description: translation?.description };
}

export const getDescriptionFromChoiceTranslation = (locale: string, translations: readonly Translation[]) =>
  pick(locale, translations)?.description;
