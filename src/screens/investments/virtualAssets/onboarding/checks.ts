/*
 * Decides whether single onboarding pages are needed, giving `INFO_NEEDED` or `OK` with the step.
 * Age and income are fetched when their function is called; the documents follow the permission
 * blocks in the store at render; objective and horizon are judged from an answer map that the
 * caller passes in. useSteps gathers the results in page order and keeps those that need input.
 * The two fetching checks turn a failed request into `INFO_NEEDED` instead of rejecting.
 */
import { getDateDiff } from '#/components/dates/comparisons';
import { getHKTNow } from '#/components/dates/hongKongTime';
import { useGetMonthlyIncomeLazyQuery } from '#/components/occupation/monthlyIncome.generated';
import {
  InvestmentPermission,
  InvestmentPermissionBlockReason,
  InvestmentAccountProfileQuestion as Q,
} from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useGetCustomerLazyQuery } from '#/domain/customer/customer.generated';
import { AGE_THAT_NEEDS_EXPERIENCE } from '../../common/permissions/findVirtualAssetBlock';
import { findPermissionBlockByName } from '../../common/permissions/permissionBlocks';
import type { InvestmentProfileQuestionAnswerMap } from '../../profile/questions/questionAnswerMap';
import { Step, type VAOnboardCheckResult } from './Step';

const resultOf = (step: Step, isNeeded: boolean): VAOnboardCheckResult => ({
  type: isNeeded ? 'INFO_NEEDED' : 'OK',
  step,
});

/** A customer who cannot be read is asked. */
export function useAgeCheck() {
  const [getCustomer] = useGetCustomerLazyQuery();

  async function checkAgeStep(): Promise<VAOnboardCheckResult> {
    try {
      const { data, error } = await getCustomer();
      // A failed query can hand back its error instead of rejecting; throwing it brings both cases
      // to the same catch.
      if (error) throw error;
      const dateOfBirth = data?.customer.dateOfBirth;
      const age = dateOfBirth ? getDateDiff(getHKTNow(), dateOfBirth, 'year') : 0;
      // Reaching the age is enough: the comparison includes the limit itself.
      return resultOf(Step.AGE, age >= AGE_THAT_NEEDS_EXPERIENCE);
    } catch {
      return resultOf(Step.AGE, true);
    }
  }

  return { checkAgeStep };
}

/** Whoever has an income on record confirms it. */
export function useMonthlyIncomeCheck() {
  const [getMonthlyIncome] = useGetMonthlyIncomeLazyQuery();

  async function checkMonthlyIncomeStep(): Promise<VAOnboardCheckResult> {
    try {
      const { data, error } = await getMonthlyIncome();
      if (error) throw error;
      // An income of 0 is still a number and gets the page; null or a missing occupation leaves it
      // out.
      return resultOf(Step.INCOME, typeof data?.customer.occupation?.avgMonthlyIncome === 'number');
    } catch {
      return resultOf(Step.INCOME, true);
    }
  }

  return { checkMonthlyIncomeStep };
}

export function useEducationRiskDisclosureCheck(): VAOnboardCheckResult[] {
  const blocks = useTypedSelector(({ investments }) => investments.permissionBlocks);
  // Only a block for a missing active permission calls for these documents: one for an unverified
  // email leaves both at `OK`.
  const needsDerivatives =
    findPermissionBlockByName(
      blocks ?? [],
      InvestmentPermission.BuyDerivativesEtf,
      InvestmentPermissionBlockReason.NoActivePermission,
    ) !== undefined;

  return [
    resultOf(Step.CRYPTO_ETF_EDUCATION, true),
    resultOf(Step.CRYPTO_ETF_DISCLOSURE, true),
    resultOf(Step.DERIVATIVES_EDUCATION, needsDerivatives),
    resultOf(Step.DERIVATIVES_DISCLOSURE, needsDerivatives),
  ];
}

type AnswerMap = InvestmentProfileQuestionAnswerMap | undefined;

/** An answer to an older version of the question counts as none. */
function isAnswerMissing(answerMap: AnswerMap, question: Q): boolean {
  const { answer, version, latestVersion } = answerMap?.[question] ?? {};
  // Version 1 of 2 counts as missing, 2 of 2 does not. A version of 0, an absent version and an
  // empty answer fail the truth tests, and so does everything read from an undefined map.
  return !answer || !version || !latestVersion || version < latestVersion;
}

export const useInvestmentHorizonCheck = () => ({
  checkInvestmentHorizonStep: (answers: AnswerMap) =>
    resultOf(Step.INVESTMENT_HORIZON, isAnswerMissing(answers, Q.InvestmentHorizon)),
});

export const useInvestmentObjectiveCheck = () => ({
  checkInvestmentObjectiveStep: (answers: AnswerMap) =>
    resultOf(Step.INVESTMENT_OBJECTIVE, isAnswerMissing(answers, Q.InvestmentObjective)),
});

/** Nothing uses it yet. */
export const useRequiredStep = (step: Step): VAOnboardCheckResult => resultOf(step, true);
