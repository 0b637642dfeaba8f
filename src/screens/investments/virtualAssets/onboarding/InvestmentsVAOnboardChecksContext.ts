/*
 * Keeps the answers of the onboarding in one state object and shares them through a context.
 * `useOnboardAnswers` creates the state and pairs each answer with a setter. The onboarding screen
 * adds the current step and the alert functions and provides the whole, which components below it
 * read with `useOnboardChecks`.
 */
import { createContext, use, useState } from 'react';
import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import { Step, type VAOnboardCheckResult } from './Step';

/** What the customer has answered so far. An answer that is not set differs from one that is null. */
export type OnboardAnswers = {
  totalLiquidAsset: number | undefined;
  hasVATradingExperience: boolean | null;
  monthlyIncome: number | undefined;
  totalNetWorth: number | undefined;
  percentageInCrypto: number;
  estimatedExposureLimit: number;
  estimatedExposureLimitPercentage: number;
  riskTolerance: number | undefined;
  isRiskToleranceConfirmationOnly: boolean;
  hasAcknowledged: boolean;
  investmentObjective: string | undefined;
  investmentHorizon: string | undefined;
};

/**
 * Derives a setter from each key: `riskTolerance` gives `setRiskTolerance`, which takes a number
 * or undefined. A newly added answer fails to compile until `settersFor` and `NO_ANSWERS` have it
 * too.
 */
type Setters = { [Name in keyof OnboardAnswers as `set${Capitalize<Name>}`]: (value: OnboardAnswers[Name]) => void };

type OnboardChecks = OnboardAnswers &
  Setters & {
    currentStep: Step;
    currentResult?: VAOnboardCheckResult;
    openErrorAlert: (options?: ErrorAlertOptions) => void;
    dismissErrorAlert: () => void;
  };

const NO_ANSWERS: OnboardAnswers = {
  totalLiquidAsset: undefined,
  hasVATradingExperience: null,
  monthlyIncome: undefined,
  totalNetWorth: undefined,
  percentageInCrypto: 0,
  estimatedExposureLimit: 0,
  estimatedExposureLimitPercentage: 0,
  riskTolerance: undefined,
  isRiskToleranceConfirmationOnly: false,
  hasAcknowledged: false,
  investmentObjective: undefined,
  investmentHorizon: undefined,
};

const settersFor = (
  set: <Name extends keyof OnboardAnswers>(name: Name) => (value: OnboardAnswers[Name]) => void,
): Setters => ({
  setTotalLiquidAsset: set('totalLiquidAsset'),
  setHasVATradingExperience: set('hasVATradingExperience'),
  setMonthlyIncome: set('monthlyIncome'),
  setTotalNetWorth: set('totalNetWorth'),
  setPercentageInCrypto: set('percentageInCrypto'),
  setEstimatedExposureLimit: set('estimatedExposureLimit'),
  setEstimatedExposureLimitPercentage: set('estimatedExposureLimitPercentage'),
  setRiskTolerance: set('riskTolerance'),
  setIsRiskToleranceConfirmationOnly: set('isRiskToleranceConfirmationOnly'),
  setHasAcknowledged: set('hasAcknowledged'),
  setInvestmentObjective: set('investmentObjective'),
  setInvestmentHorizon: set('investmentHorizon'),
});

/**
 * Without a provider above, readers get the empty answers, and the setters do nothing instead of
 * throwing.
 */
export const InvestmentsVAOnboardChecksContext = createContext<OnboardChecks>({
  ...NO_ANSWERS,
  ...settersFor(() => () => {}),
  currentStep: Step.AGE,
  openErrorAlert() {},
  dismissErrorAlert() {},
});

export const useOnboardChecks = () => use(InvestmentsVAOnboardChecksContext);

/** The answers live as long as one visit of the onboarding. */
export function useOnboardAnswers(): OnboardAnswers & Setters {
  const [answers, setAnswers] = useState(NO_ANSWERS);
  // The lazy initializer builds the setters once, so they keep their identity between renders and
  // don't retrigger effects that depend on them. Each one merges into the latest state, so setting
  // income and net worth in the same event keeps both.
  const [setters] = useState(() =>
    settersFor((name) => (value) => setAnswers((latest) => ({ ...latest, [name]: value }))),
  );
  return { ...answers, ...setters };
}
