/*
 * Runs the onboarding from the first check to the last request. start has to come first: it builds
 * the list of needed pages, and next and back then move a position along it until next, on the
 * last page, submits. With an empty list next would go straight to submitting. The answers come in
 * from outside and are read only for the submission, so editing one does not change the list of
 * pages. start and submit share one lock and cannot overlap.
 */
import { useRef, useState } from 'react';
import { useUpdateMonthlyIncomeMutation } from '#/components/occupation/monthlyIncome.generated';
import { ErrorService } from '#/core/errors/ErrorService';
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import { InvestmentProductType, InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSaveVaTradingExperienceMutation } from '#/domain/investments/virtualAssets/virtualAssets.generated';
import { enableProducts } from '../../enablement/enableProducts';
import type { InvestmentProfileQuestionAnswerMap } from '../../profile/questions/questionAnswerMap';
import { getProfileQuestionLatestVersion } from '../../profile/questions/versionedTranslations';
import { ACKNOWLEDGEMENT_SECTION } from './acknowledgementSection';
import {
  useAgeCheck,
  useEducationRiskDisclosureCheck,
  useInvestmentHorizonCheck,
  useInvestmentObjectiveCheck,
  useMonthlyIncomeCheck,
} from './checks';
import type { OnboardAnswers } from './InvestmentsVAOnboardChecksContext';
import { INCOME_CURRENCY, Step, type VAOnboardCheckResult } from './Step';
import { useSubmitQuestionAndAnswerBatch } from './useSubmitQuestionAndAnswerBatch';

const required = (step: Step): VAOnboardCheckResult => ({ type: 'INFO_NEEDED', step });

/** Works out which pages a customer needs, leads through them, and sends what was answered. */
export function useSteps(answers: OnboardAnswers, answerMap: InvestmentProfileQuestionAnswerMap | undefined) {
  const dispatch = useTypedDispatch();
  const flags = useAllCustomerFeatureFlags();
  const { checkAgeStep } = useAgeCheck();
  const { checkMonthlyIncomeStep } = useMonthlyIncomeCheck();
  const documents = useEducationRiskDisclosureCheck();
  const { checkInvestmentObjectiveStep } = useInvestmentObjectiveCheck();
  const { checkInvestmentHorizonStep } = useInvestmentHorizonCheck();
  const [submitAnswers] = useSubmitQuestionAndAnswerBatch();
  const [saveExperience] = useSaveVaTradingExperienceMutation();
  const [updateIncome] = useUpdateMonthlyIncomeMutation();

  const [steps, setSteps] = useState<readonly Step[]>([]);
  const [position, setPosition] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  // A ref changes at once, whereas isLoading changes with the next render; two quick presses would
  // both still read false from the state.
  const isBusy = useRef(false);

  async function work<Result>(task: () => Promise<Result>): Promise<Result | undefined> {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsLoading(true);
    // The lock opens after a failure too, so the customer can try again; the rejection still
    // reaches the caller.
    return task().finally(() => {
      isBusy.current = false;
      setIsLoading(false);
    });
  }

  const start = () =>
    work(async () => {
      const [age, income] = await Promise.all([checkAgeStep(), checkMonthlyIncomeStep()]);
      // The order here is the order of the pages. Seven of the thirteen results always ask, so a
      // customer with nothing else to answer gets seven pages, and the progress runs from 1/7 to
      // 1.
      const results = [
        age,
        required(Step.LIQUIDITY),
        income,
        required(Step.TOTAL_NET_WORTH),
        required(Step.PERCENTAGE_IN_CRYPTO),
        ...documents,
        required(Step.RISK_TOLERANCE),
        required(Step.ACKNOWLEDGEMENT),
        checkInvestmentObjectiveStep(answerMap),
        checkInvestmentHorizonStep(answerMap),
      ];
      setPosition(0);
      setSteps(results.filter(({ type }) => type === 'INFO_NEEDED').map(({ step }) => step));
    });

  // The liquid assets only decide who may go on: the profile asks for net assets, which differ.
  function getProfileAnswers() {
    // A risk tolerance that could only be confirmed is set to undefined here, which keeps it out
    // of the request.
    const given: Partial<Record<Q, string | number | undefined>> = {
      [Q.TotalNetWorth]: answers.totalNetWorth,
      [Q.InvestmentPercentageInDigitalAssets]: answers.percentageInCrypto,
      [Q.MaximumLossPerYear]: answers.isRiskToleranceConfirmationOnly ? undefined : answers.riskTolerance,
      [Q.InvestmentObjective]: answers.investmentObjective,
      [Q.InvestmentHorizon]: answers.investmentHorizon,
    };
    // Questions without an answer are left out, not sent as blanks. Only undefined counts as
    // unanswered, so a loss of 0 goes out as '0'.
    return Object.values(Q).flatMap((question) => {
      const answer = given[question];
      if (answer === undefined) return [];
      return [{ question, answer: String(answer), version: getProfileQuestionLatestVersion(question, flags) }];
    });
  }

  // Reads the answers of the render that created it, so an answer has to be in place before the
  // press that submits. The requests run one after another: a rejected one stops those behind it,
  // and a new try starts again from the first.
  const submit = () =>
    work(async () => {
      if (answers.hasVATradingExperience !== null) {
        await saveExperience({ variables: { input: { hasExperience: answers.hasVATradingExperience } } });
      }
      if (answers.monthlyIncome !== undefined) {
        await updateIncome({ variables: { input: { amount: answers.monthlyIncome, currency: INCOME_CURRENCY } } });
      }
      await submitAnswers(getProfileAnswers());
      // The derivatives pages are in the list only where that permission was lacking, so their
      // presence tells whether to ask for it.
      const products = steps.includes(Step.DERIVATIVES_DISCLOSURE) ? [InvestmentProductType.Derivatives] : [];
      await dispatch(
        enableProducts({
          products: [InvestmentProductType.DigitalAsset, InvestmentProductType.CryptoEtf, ...products],
          acknowledgedSections: [ACKNOWLEDGEMENT_SECTION],
        }),
      );
      // Tells a finished submission from the undefined that work gives when it is busy.
      return true;
    });

  return {
    currentStep: steps[position],
    isLoading,
    progress: steps.length > 0 ? (position + 1) / steps.length : 0,
    start,
    /** Whether there was a step to go back to. */
    back(): boolean {
      // While work runs this gives true and the page stays, so the press counts as handled; on the
      // first page at rest it gives false.
      if (isBusy.current || position === 0) return isBusy.current;
      setPosition(position - 1);
      return true;
    },
    /** `done` once the bank has everything. Rejects with a code that can be shown. */
    async next(): Promise<'next' | 'done' | undefined> {
      if (position < steps.length - 1) {
        // Counts from the position of this render, so two presses before the next render move one
        // page, not two.
        setPosition(position + 1);
        return 'next';
      }
      return (await submit()) ? 'done' : undefined;
    },
    getErrorCode: ErrorService.getErrorCode,
  };
}
