/*
 * Looks up a question's texts by the version the customer answered, and the text of that answer
 * within it, giving null, in some cases with a logged warning, where there is none.
 */
import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import type { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import {
  type AnswerText,
  EVERY_VERSION,
  getProfileQuestionsVersionedTranslationMap,
  type QuestionVersion,
} from './versionedTranslations';

type QuestionAnswer = { question?: Q | null; answer?: string | number | null; version?: number | null };

/** The texts of a question's version, with that of the given answer. */
export type VersionedTranslation = QuestionVersion & { answer: AnswerText | null };

export function getVersionedQuestionAnswerTranslation(
  questionAnswer: QuestionAnswer | null | undefined,
  flags: FeatureFlags | null,
): VersionedTranslation | null {
  const warn = (message: string) =>
    Logger.warn(
      `getVersionedQuestionAnswerTranslation: ${message}`,
      { questionAnswer },
      { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_PROFILE },
    );

  const { question, answer, version } = questionAnswer ?? {};
  // Version 0, which getProfileQuestionLatestVersion gives for Unknown, ends here without a
  // warning; a negative one goes on to the next check.
  if (!question || !version) return null;
  if (version < 1) {
    warn('Expect version starts at 1.');
    return null;
  }
  const versions = getProfileQuestionsVersionedTranslationMap(flags)[question];
  if (!versions) return null;
  // Versions count from 1 and the list from 0. EVERY_VERSION is read rather than the flagged list,
  // so an answer to version 2 keeps its texts after the flag goes off.
  const entry = EVERY_VERSION[question]?.[version - 1];
  if (!entry) {
    warn(`Expect version range from 1-${versions.length}`);
    return null;
  }
  // Numbers and missing answers have no text to look up and raise no warning.
  if (typeof answer !== 'string') return { ...entry, answer: null };

  // A plain lookup would also find inherited members: 'constructor' would yield a function instead
  // of no text.
  const text = entry.answers && Object.hasOwn(entry.answers, answer) ? entry.answers[answer] : undefined;
  if (!text) warn(`Unexpected answer: "${answer}"`);
  return { ...entry, answer: text ?? null };
}
