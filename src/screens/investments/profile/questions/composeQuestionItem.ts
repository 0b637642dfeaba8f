/*
 * Builds one row of the profile by picking a version from the answer map, looking up that
 * version's texts, and leaving the wording of the value to the caller's `getText`.
 */
import '#/domain/investments/texts';
import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import type { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import {
  getVersionedQuestionAnswerTranslation,
  type VersionedTranslation,
} from './getVersionedQuestionAnswerTranslation';
import type { InvestmentProfileQuestionAnswerMap } from './questionAnswerMap';

type Options = {
  questionAnswerMap: InvestmentProfileQuestionAnswerMap | null | undefined;
  customerFeatureFlags: FeatureFlags | null;
  t: TranslationFunction;
  /** Shows the question as it is put today, not as it was answered. */
  useLatestVersion?: boolean;
  fallbackString?: TextKey;
};

/** A question of the customer's profile with its answer, ready to be shown. */
export function composeQuestionItem(
  question: Q,
  getText: (translation: VersionedTranslation | null) => string,
  {
    questionAnswerMap,
    customerFeatureFlags,
    t,
    useLatestVersion = false,
    fallbackString = 'investments.unknown',
  }: Options,
) {
  // Without a map or a stored answer the version is undefined too, so the translation is null and
  // both texts fall back.
  const stored = questionAnswerMap?.[question];
  // The answer stays the stored one even when the latest version is wanted. MEDIUM, given to
  // version 1 of the horizon, has no text in version 2, so `getText` then receives a translation
  // whose answer is null.
  const version = useLatestVersion ? stored?.latestVersion : stored?.version;
  const translation = getVersionedQuestionAnswerTranslation(
    { question, answer: stored?.answer, version },
    customerFeatureFlags,
  );
  return {
    question,
    title: t(translation?.title ?? fallbackString),
    value: getText(translation),
    restrictedInfo: t(translation?.restrictedInfo ?? fallbackString),
  };
}
