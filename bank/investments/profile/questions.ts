/*
 * Decides whether an answer fits a given version of a profile question. Each question has a list
 * of checks, where version 1 is the first entry; an unknown question or version finds no check and
 * counts as invalid.
 */
import type { InvestmentAccountProfileQuestion as Question } from '../../frame/schema.generated.ts';

type Check = (answer: string) => boolean;

/**
 * The match is exact, upper case included.
 */
const oneOf =
  (...answers: string[]): Check =>
  (answer) =>
    answers.includes(answer);

/**
 * Both bounds are allowed. The pattern comes first because Number would turn an empty text into 0
 * and accept forms such as 1e3: with bounds 0 and 1, "0.2" passes, while ".5" and "-0" do not.
 */
const between =
  (least: number, most: number): Check =>
  (answer) =>
    /^\d+(\.\d+)?$/.test(answer) && Number(answer) >= least && Number(answer) <= most;

const yesOrNo = oneOf('YES', 'NO');

/** What each version of a question accepts, from the first on. */
const QUESTIONS: Partial<Record<Question, readonly Check[]>> = {
  EDUCATION_BACKGROUND: [oneOf('SECONDARY_OR_ABOVE', 'PRIMARY_OR_BELOW')],
  INVESTMENT_EXPERIENCE_IN_SECURITIES_TRADING: [oneOf('MORE_THAN_1_YEAR', 'LESS_THAN_1_YEAR', 'NONE')],
  INVESTMENT_OBJECTIVE: [oneOf('GROW_MY_CAPITAL', 'PRESERVE_CAPITAL', 'PRESERVE_CAPITAL_WITH_NO_LOSS')],
  LIQUIDITY: [yesOrNo],
  INVESTMENT_HORIZON: [
    oneOf('SHORT', 'MEDIUM', 'LONG'),
    oneOf('UP_TO_1_YEAR', 'UP_TO_3_YEARS', 'UP_TO_5_YEARS', 'OVER_5_YEARS'),
  ],
  MF_KNOWLEDGE_AND_EXPERIENCE: [oneOf('EXPERIENCE', 'KNOWLEDGE', 'NONE')],
  MAXIMUM_LOSS_PER_YEAR: [between(0, 1), between(0, 1)],
  TOTAL_NET_ASSETS: [between(0, 1e12)],
  TOTAL_NET_WORTH: [between(0, 1e12)],
  INVESTMENT_PERCENTAGE_IN_DIGITAL_ASSETS: [between(0, 100)],
  NON_HKID_HOLDER_CONFIRMATION: [oneOf('YES')],
  SOURCE_OF_FUNDS_CONFIRMATION: [oneOf('YES')],
  SFC_REGISTERED_EMPLOYER_OR_LICENSED_INSTITUTION: [yesOrNo],
};

/** Older versions stay open: which one a customer is asked depends on their feature flags. */
export const isValidAnswer = (question: Question, answer: string, version: number): boolean =>
  QUESTIONS[question]?.[version - 1]?.(answer) ?? false;
