/*
 * Indexes the stored answers by question, with numeric answers parsed and each answer's own
 * version next to the one asked today.
 */
import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { getProfileQuestionLatestVersion } from './versionedTranslations';

export const DEFAULT_INVEST_PROFILE_QUESTION_VERSION = 1;

export type NormalizedInvestmentProfileQuestion = {
  /** A number for the questions that ask for one. */
  answer: string | number;
  version: number;
  /**
   * Depends on the flags, so it can exceed the version answered: 2 against 1 for the horizon with
   * invest_single_fund_trading on.
   */
  latestVersion: number;
};

export type InvestmentProfileQuestionAnswerMap = { readonly [Question in Q]?: NormalizedInvestmentProfileQuestion };

/**
 * Answers to these are stored as strings and go through Number, so text that isn't numeric becomes
 * NaN.
 */
const NUMERIC_QUESTIONS: readonly Q[] = [
  Q.MaximumLossPerYear,
  Q.TotalNetAssets,
  Q.TotalNetWorth,
  Q.InvestmentPercentageInDigitalAssets,
];

type StoredAnswer = { question: Q; answer: string; version?: number | null };

export function buildQuestionAnswerMap(
  answers: readonly StoredAnswer[] | null | undefined,
  flags: FeatureFlags | null,
): InvestmentProfileQuestionAnswerMap {
  const map: { [Question in Q]?: NormalizedInvestmentProfileQuestion } = {};
  // No answers give an empty map, and a question that occurs twice keeps its last entry.
  for (const { question, answer, version } of answers ?? []) {
    map[question] = {
      answer: NUMERIC_QUESTIONS.includes(question) ? Number(answer) : answer,
      version: version ?? DEFAULT_INVEST_PROFILE_QUESTION_VERSION,
      latestVersion: getProfileQuestionLatestVersion(question, flags),
    };
  }
  return map;
}
