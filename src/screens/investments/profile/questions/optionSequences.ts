/*
 * Splits the options of a question into those the customer may still move to and those now closed,
 * by their place in an ordered list.
 */
import {
  InvestmentEducationBackground,
  InvestmentExperienceInSecuritiesTrading,
  InvestmentAccountProfileQuestion as Q,
} from '#/core/graphql/schema.generated';

/** Nobody unlearns what they know, so these answers change only towards the first. */
export const profileQuestionOptionsSequences: { readonly [Question in Q]?: readonly string[] } = {
  [Q.EducationBackground]: [
    InvestmentEducationBackground.SecondaryOrAbove,
    InvestmentEducationBackground.PrimaryOrBelow,
  ],
  [Q.InvestmentExperienceInSecuritiesTrading]: [
    InvestmentExperienceInSecuritiesTrading.MoreThan1Year,
    InvestmentExperienceInSecuritiesTrading.LessThan1Year,
    InvestmentExperienceInSecuritiesTrading.None,
  ],
};

/**
 * Null means that the question has no sequence, and so no constraint.
 */
export function getProfileQuestionUpdateOptionConstraint(question: Q, currentAnswer: string | null | undefined) {
  const sequence = profileQuestionOptionsSequences[question];
  if (!sequence) return null;
  const position = sequence.indexOf(currentAnswer ?? '');
  // Whoever has not answered yet may answer anything.
  if (position < 0) return { availableOptions: [...sequence], disabledOptions: [] };
  // The current answer is in neither list. From LESS_THAN_1_YEAR, at position 1, MORE_THAN_1_YEAR
  // is available and NONE is disabled.
  return { availableOptions: sequence.slice(0, position), disabledOptions: sequence.slice(position + 1) };
}
