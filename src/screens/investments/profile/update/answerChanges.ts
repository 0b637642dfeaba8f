import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import type { InvestmentProfileQuestionAnswerMap } from '../questions/questionAnswerMap';
import { getProfileQuestionLatestVersion } from '../questions/versionedTranslations';
import { deserializeMaxLossPercentage, serializeMaxLossPercentage } from './maxLossPercentage';

type Answered = { answer?: unknown; version?: unknown };

/** What the customer has entered: numbers as numbers, a loss in percent. */
export type EditedAnswers = { [Question in Q]?: string | number };

/** These keep their answer, although the question has been reworded since. */
export const QUESTIONS_TO_PREFILL_WITH_OLDER_VERSION: readonly Q[] = [Q.MaximumLossPerYear, Q.TotalNetAssets];

/** Their fields show 0 from the start, which is the answer of many, and which nobody could choose by a change. */
const SHOWN_AS_0 = [Q.InvestmentPercentageInDigitalAssets, Q.MaximumLossPerYear];

/** Strict: a number is not its text. */
export const checkHasAnswerChange = (previous: Answered | null | undefined, next: Answered): boolean =>
  next.answer !== previous?.answer || next.version !== previous?.version;

export function prefillAnswers(questions: readonly Q[], stored: InvestmentProfileQuestionAnswerMap): EditedAnswers {
  const answers: EditedAnswers = {};
  for (const question of SHOWN_AS_0) if (questions.includes(question)) answers[question] = 0;
  for (const question of questions) {
    const entry = stored[question];
    if (!entry) continue;
    const isCurrent = entry.version >= entry.latestVersion;
    if (!isCurrent && !QUESTIONS_TO_PREFILL_WITH_OLDER_VERSION.includes(question)) continue;
    answers[question] = question === Q.MaximumLossPerYear ? deserializeMaxLossPercentage(entry.answer) : entry.answer;
  }
  return answers;
}

/** As the bank takes them, each to the question as it is put today. */
export const toAnswerInput = (questions: readonly Q[], answers: EditedAnswers, flags: FeatureFlags | null) =>
  questions.flatMap((question) => {
    const value = answers[question];
    if (value === undefined) return [];
    const answer = question === Q.MaximumLossPerYear ? serializeMaxLossPercentage(value) : value;
    return [{ question, answer: String(answer), version: getProfileQuestionLatestVersion(question, flags) }];
  });

/** A number still to be entered, or nothing chosen yet. */
export const isAnswered = (value: string | number | undefined): boolean =>
  typeof value === 'number' ? Number.isFinite(value) : Boolean(value);
