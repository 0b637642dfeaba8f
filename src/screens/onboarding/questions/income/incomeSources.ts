/*
 * Links each source of income that needs details to its step in the flow and its route for edits.
 * The table is the single place that sets which sources have such a step and in what order. The
 * helpers derive from it the steps for a choice of sources and whether a source still lacks its
 * details.
 */
import { safeGetObjectKeys } from '#/components/strings/safeGetObjectKeys';
import type { SourceOfIncome } from '#/core/graphql/schema.generated';
import { Routes } from '#/core/navigation/routes';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import type { Applicant } from '../frame/withAnswers';

/** The sources that have a step of details, in the order of those steps. */
export const DETAIL_STEPS = {
  businessOwnership: {
    source: 'BUSINESS_OWNERSHIP',
    state: OnboardingStates.SOURCE_OF_INCOME_BUSINESS_OWNERSHIP,
    route: Routes.UpdateSourceOfIncomeBusinessOwnership,
  },
  investment: {
    source: 'INVESTMENT',
    state: OnboardingStates.SOURCE_OF_INCOME_INVESTMENT,
    route: Routes.UpdateSourceOfIncomeInvestment,
  },
  previousEmployment: {
    source: 'PREVIOUS_EMPLOYMENT',
    state: OnboardingStates.SOURCE_OF_INCOME_PREVIOUS_EMPLOYMENT,
    route: Routes.UpdateSourceOfIncomePreviousEmployment,
  },
  property: {
    source: 'PROPERTY',
    state: OnboardingStates.SOURCE_OF_INCOME_PROPERTY,
    route: Routes.UpdateSourceOfIncomeProperty,
  },
  supportByFamily: {
    source: 'SUPPORT_BY_FAMILY',
    state: OnboardingStates.SOURCE_OF_INCOME_SUPPORT_BY_FAMILY,
    route: Routes.UpdateSourceOfIncomeSupportByFamily,
  },
  other: {
    source: 'OTHER',
    state: OnboardingStates.SOURCE_OF_INCOME_OTHER,
    route: Routes.UpdateSourceOfIncomeOther,
  },
} as const;

export type DetailName = keyof typeof DETAIL_STEPS;

/**
 * Follows the order of the table, not of the choice: OTHER before INVESTMENT still gives
 * investment, then other. Null or undefined gives no steps.
 */
export const detailStepsOf = (sources: readonly SourceOfIncome[] | null | undefined) =>
  Object.values(DETAIL_STEPS).filter(({ source }) => sources?.includes(source));

/**
 * A source without a detail step, such as PENSION, counts as described. For the others it is
 * enough that details exist; their fields are not checked.
 */
export function isDescribed(source: SourceOfIncome, { incomeDetails }: Applicant['onboardingAnswers']): boolean {
  const name = safeGetObjectKeys(DETAIL_STEPS).find((key) => DETAIL_STEPS[key].source === source);
  return name === undefined || Boolean(incomeDetails?.[name]);
}
