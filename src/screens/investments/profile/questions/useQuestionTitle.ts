/*
 * Resolves which version of a question to show, finds its texts, and translates its title, with a
 * shared fallback for a title that is missing.
 */
import '#/domain/investments/texts';
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import type { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  getVersionedQuestionAnswerTranslation,
  type VersionedTranslation,
} from './getVersionedQuestionAnswerTranslation';
import { getProfileQuestionLatestVersion } from './versionedTranslations';

export const fallbackString: TextKey = 'investments.unknown';

/** `shouldUseUpdateTitle`: the customer has answered before, and now changes the answer. */
export function useQuestionTitle(versionedTranslation: VersionedTranslation | null, shouldUseUpdateTitle = false) {
  const t = useTranslation();
  // A null translation leaves the key undefined, which the next line turns into the fallback.
  const key = shouldUseUpdateTitle ? versionedTranslation?.updateTitle : versionedTranslation?.title;
  return { title: t(key ?? fallbackString), fallbackString };
}

/** The texts of an answer. Without a version, those of the question as it is put today. */
export function useQuestionVersionedTranslation(
  question: Q,
  answer?: string | number | null,
  version?: number | null,
  shouldUseUpdateTitle = false,
) {
  const flags = useAllCustomerFeatureFlags();
  // Only null and undefined select the latest version. A 0 is kept, whether passed in or given as
  // the latest of Unknown; the lookup then returns null and the title falls back.
  const resolvedVersion = version ?? getProfileQuestionLatestVersion(question, flags);
  const versionedTranslation = getVersionedQuestionAnswerTranslation(
    { question, answer, version: resolvedVersion },
    flags,
  );
  return { versionedTranslation, resolvedVersion, ...useQuestionTitle(versionedTranslation, shouldUseUpdateTitle) };
}
