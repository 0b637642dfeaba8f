import { useState } from 'react';
import { Tagger } from '#/core/analytics/Tagger';
import { LendingEventNames, lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';
import { LoanType } from '#/domain/loans/loanTypes';
import { CashLocSteps } from '../common/state/loanSteps';
import { firstStepOf, formStepsOf, nextStepOf, previousStepOf, type StepConditions } from './cashLocSteps';

export const trackStepPress = (step: CashLocSteps) =>
  Tagger.track(lendingTaggings[LendingEventNames.INLO_STEP_CTA], { loan_type: LoanType.CASH, step });

/**
 * The steps are fixed when the flow opens, but for debts that are declared again, so that Back retraces them after they
 * are done.
 */
export function useCashLocSteps(initial: StepConditions, offer: { isTaken: boolean } | undefined) {
  const [conditions, setConditions] = useState(initial);
  const [firstStep, setFirstStep] = useState(() => firstStepOf(conditions, offer));
  const [step, setStep] = useState(firstStep);
  const formSteps = formStepsOf(conditions);
  const [isDeclaringAgain, setIsDeclaringAgain] = useState(false);
  const isChangingDebts = isDeclaringAgain && step === CashLocSteps.SECURED_DEBT;
  const previous = isChangingDebts ? CashLocSteps.CALCULATOR : previousStepOf(step, firstStep, conditions);

  function goTo(next: CashLocSteps, from?: CashLocSteps) {
    setStep((current) => (from === undefined || from === current ? next : current));
    Tagger.track(lendingTaggings[LendingEventNames.INLO_STEP_START], { loan_type: LoanType.CASH, step: next });
  }

  function back(to: CashLocSteps) {
    if (step === CashLocSteps.CONFIRMATION) {
      Tagger.track(lendingTaggings[LendingEventNames.INLO_REVIEW_AND_CANCEL_APPLICATION]);
    }
    // The earlier declaration still holds.
    if (isChangingDebts) setConditions({ ...conditions, needsDebts: false });
    setStep(to);
  }

  return {
    step,
    goTo,
    progress: formSteps.indexOf(step) > 0 ? formSteps.indexOf(step) / formSteps.length : undefined,
    goBack: previous && (() => back(previous)),
    goForward() {
      trackStepPress(step);
      const next = nextStepOf(step, conditions);
      setIsDeclaringAgain(false);
      // A late answer moves nothing once the customer has gone back.
      if (next) goTo(next, step);
    },
    /** For a customer whose declaration still holds, but is no longer right. */
    declareAgain: conditions.needsDebts
      ? undefined
      : () => {
          setConditions({ ...conditions, needsDebts: true });
          setIsDeclaringAgain(true);
          goTo(CashLocSteps.SECURED_DEBT);
        },
    chooseAgain() {
      if (formSteps.indexOf(firstStep) > formSteps.indexOf(CashLocSteps.CALCULATOR))
        setFirstStep(CashLocSteps.CALCULATOR);
      goTo(CashLocSteps.CALCULATOR);
    },
  };
}
