/*
 * Turns a question into the list of translated options a customer can pick from. One general hook
 * finds the version's texts through useQuestionVersionedTranslation and lets a resolver word each
 * option; the hooks for single questions only fix the question, the order of its options and the
 * resolver. Questions whose answers differ between versions take their options from the version
 * itself, through useVersionedOptions.
 */
import {
  InvestmentAccountOnboardingAnswer,
  InvestmentEducationBackground,
  InvestmentExperienceInSecuritiesTrading,
  InvestmentObjective,
  InvestmentAccountProfileQuestion as Q,
} from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import type { VersionedTranslation } from './getVersionedQuestionAnswerTranslation';
import { fallbackString, useQuestionVersionedTranslation } from './useQuestionTitle';

export type QuestionOption<Answer extends string = string> = {
  key: Answer;
  title: string;
  description?: string;
  /**
   * Present only when the request names disabled options; an empty list there makes it false on
   * each option.
   */
  disabled?: boolean;
};

/** A question, ready to be asked. */
export type QuestionWithOptions = {
  versionedTranslation: VersionedTranslation | null;
  options: readonly QuestionOption[];
  selectedOption?: QuestionOption;
  fallbackString: TextKey;
};

type ResolveOption = (
  translation: VersionedTranslation | null,
  answer: string,
  fallback: TextKey,
  t: TranslationFunction,
) => Pick<QuestionOption, 'title' | 'description'>;

type Request<Answer extends string> = {
  question: Q;
  /**
   * Undefined entries are dropped before the texts are looked up; the rest keep their order.
   */
  orderedOptions: readonly (Answer | undefined)[];
  resolveOption: ResolveOption;
  answer?: string | null;
  /** The question's latest, when left out. */
  version?: number | null;
  disabledOptions?: readonly string[];
};

/**
 * An answer without a text, or with the title-and-description form, gets the fallback.
 */
const resolveTitle: ResolveOption = (translation, answer, fallback, t) => {
  const text = translation?.answers?.[answer];
  return { title: t(typeof text === 'string' ? text : fallback) };
};

/**
 * Needs the title-and-description form: an answer whose text is a plain key shows the fallback in
 * both places.
 */
const resolveTitleAndDescription: ResolveOption = (translation, answer, fallback, t) => {
  const text = translation?.answers?.[answer];
  const { title, description } = typeof text === 'object' ? text : { title: fallback, description: fallback };
  return { title: t(title), description: t(description) };
};

export function useInvestmentQuestionVersionedTranslationWithOptions<Answer extends string>({
  question,
  orderedOptions,
  resolveOption,
  answer,
  version,
  disabledOptions,
}: Request<Answer>) {
  const t = useTranslation();
  const { versionedTranslation } = useQuestionVersionedTranslation(question, answer, version);
  const options = orderedOptions
    .filter((key) => key !== undefined)
    .map(
      (key): QuestionOption<Answer> => ({
        key,
        ...resolveOption(versionedTranslation, key, fallbackString, t),
        ...(disabledOptions && { disabled: disabledOptions.includes(key) }),
      }),
    );
  // The selected option is the same object as in the list. It is undefined when nothing was
  // answered or when the answer isn't among the options, as with MEDIUM against version 2 of the
  // horizon.
  return { versionedTranslation, options, fallbackString, selectedOption: options.find(({ key }) => key === answer) };
}

type Answered = [answer?: string | null, version?: number | null];
type Limited = [...Answered, disabledOptions?: readonly string[]];

/**
 * Object.values follows the order in which the generated enums declare their members, so that
 * order is also the order of the options.
 */
const EDUCATION = Object.values(InvestmentEducationBackground);
const EXPERIENCE = Object.values(InvestmentExperienceInSecuritiesTrading);
const OBJECTIVES = Object.values(InvestmentObjective);
const YES_OR_NO = Object.values(InvestmentAccountOnboardingAnswer);

export const useInvestmentEducationBackgroundVersionedTranslation = (...[answer, version, disabledOptions]: Limited) =>
  useInvestmentQuestionVersionedTranslationWithOptions({
    question: Q.EducationBackground,
    orderedOptions: EDUCATION,
    resolveOption: resolveTitle,
    answer,
    version,
    disabledOptions,
  });

export const useInvestmentExperienceInSecuritiesVersionedTranslation = (
  ...[answer, version, disabledOptions]: Limited
) =>
  useInvestmentQuestionVersionedTranslationWithOptions({
    question: Q.InvestmentExperienceInSecuritiesTrading,
    orderedOptions: EXPERIENCE,
    resolveOption: resolveTitle,
    answer,
    version,
    disabledOptions,
  });

/**
 * Takes no disabled options, so its options carry no `disabled` member.
 */
export const useInvestmentObjectiveVersionedTranslation = (...[answer, version]: Answered) =>
  useInvestmentQuestionVersionedTranslationWithOptions({
    question: Q.InvestmentObjective,
    orderedOptions: OBJECTIVES,
    resolveOption: resolveTitleAndDescription,
    answer,
    version,
  });

export const useLiquidityVersionedTranslation = (...[answer, version]: Answered) =>
  useInvestmentQuestionVersionedTranslationWithOptions({
    question: Q.Liquidity,
    orderedOptions: YES_OR_NO,
    resolveOption: resolveTitle,
    answer,
    version,
  });

/** For the questions whose answers differ between versions. */
export function useVersionedOptions(question: Q, ...[answer, version]: Answered) {
  // This lookup supplies the answer codes; the general hook repeats it with the same arguments, so
  // codes and texts come from the same version. Version 1 of the horizon gives SHORT, MEDIUM and
  // LONG, in the order they are written there. A question answered with a number gives no options.
  const { versionedTranslation } = useQuestionVersionedTranslation(question, answer, version);
  return useInvestmentQuestionVersionedTranslationWithOptions({
    question,
    orderedOptions: Object.keys(versionedTranslation?.answers ?? {}),
    resolveOption: resolveTitle,
    answer,
    version,
  });
}
