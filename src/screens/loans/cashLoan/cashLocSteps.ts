import { CashLocSteps as Steps } from '../common/state/loanSteps';

export type StepConditions = { needsDebts: boolean; needsEmployment: boolean };

/** The steps up to the submission, in their order. */
export const formStepsOf = ({ needsDebts, needsEmployment }: StepConditions): Steps[] => [
  Steps.INTRO,
  ...(needsDebts ? [Steps.SECURED_DEBT] : []),
  Steps.CALCULATOR,
  ...(needsEmployment ? [Steps.EMPLOYMENT_DETAILS] : []),
  Steps.LOAN_PURPOSE,
  Steps.ADD_NAME,
  Steps.LEGAL,
  Steps.CONFIRMATION,
];

export function nextStepOf(step: Steps, conditions: StepConditions): Steps | undefined {
  if (step === Steps.VERIFY) return Steps.DOCUMENT_UPLOAD_INFO;
  const steps = formStepsOf(conditions);
  return steps.includes(step) ? steps[steps.indexOf(step) + 1] : undefined;
}

/** Nothing where going back leaves the flow. */
export function previousStepOf(step: Steps, firstStep: Steps, conditions: StepConditions): Steps | undefined {
  const steps = formStepsOf(conditions);
  return step === firstStep ? undefined : steps[steps.indexOf(step) - 1];
}

/** An offer skips the introduction, and one that is taken as it stands the calculator too. */
export function firstStepOf(conditions: StepConditions, offer?: { isTaken: boolean }): Steps {
  if (!offer) return Steps.INTRO;
  if (conditions.needsDebts) return Steps.SECURED_DEBT;
  return offer.isTaken ? (nextStepOf(Steps.CALCULATOR, conditions) ?? Steps.CALCULATOR) : Steps.CALCULATOR;
}
