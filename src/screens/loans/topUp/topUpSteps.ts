import type { StepConditions } from '../cashLoan/cashLocSteps';
import { TopUpLocSteps as Steps } from '../common/state/loanSteps';

/** The steps up to the submission. The debts come first: the introduction names what can be borrowed. */
export const formStepsOf = ({ needsDebts, needsEmployment }: StepConditions): Steps[] => [
  ...(needsDebts ? [Steps.SECURED_DEBT] : []),
  Steps.INTRO,
  Steps.CALCULATOR,
  ...(needsEmployment ? [Steps.EMPLOYMENT_DETAILS] : []),
  Steps.TOP_UP_SUMMARY,
  Steps.LOAN_PURPOSE,
  Steps.ADD_NAME,
  Steps.LEGAL,
  Steps.CONFIRMATION,
];

export function nextStepOf(step: Steps, conditions: StepConditions): Steps {
  if (step === Steps.VERIFY) return Steps.DOCUMENT_UPLOAD_INFO;
  const steps = formStepsOf(conditions);
  return (steps.includes(step) && steps[steps.indexOf(step) + 1]) || step;
}

/** Nothing where going back leaves the flow. */
export function previousStepOf(step: Steps, conditions: StepConditions): Steps | undefined {
  if (step === Steps.INTRO) return undefined;
  if (step === Steps.CALCULATOR && conditions.needsDebts) return Steps.SECURED_DEBT;
  const steps = formStepsOf(conditions);
  return steps[steps.indexOf(step) - 1];
}

/** An offer skips the introduction, and one that is taken as it stands the calculator too. */
export function firstStepOf(conditions: StepConditions, offer?: { isTaken: boolean }): Steps {
  if (conditions.needsDebts) return Steps.SECURED_DEBT;
  if (!offer) return Steps.INTRO;
  return offer.isTaken ? nextStepOf(Steps.CALCULATOR, conditions) : Steps.CALCULATOR;
}
