import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { CloseCreditStep as Step } from '#/domain/credit/closureSteps';
import { resetCreditClosureFlow, updateClosure } from '#/domain/credit/creditSlice';
import { checkClosure } from './closeCreditAccount';

const NEXT_STEPS: Partial<Record<Step, Step>> = {
  PRE_CHECK_ERROR: Step.TRANSFER_POSITIVE_BALANCE,
  REQUIREMENT: Step.READY_TO_CLOSE,
  READY_TO_CLOSE: Step.ACCEPT_CHANGES,
  ACCEPT_CHANGES: Step.CLOSED_ACCOUNT_STATEMENTS,
};

export function useClosureSteps() {
  const dispatch = useTypedDispatch();
  const { currentCloseCreditStep, stepHistory, errorCodes } = useTypedSelector((state) => state.credit);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [isChecking, setIsChecking] = useState(false);
  const [interest, setInterest] = useState(0);
  const [hasStarted, setHasStarted] = useState(false);
  const step = hasStarted ? currentCloseCreditStep : null;

  // An earlier visit may have stopped behind the check.
  useEffectOnce(() => {
    dispatch(resetCreditClosureFlow(false));
    dispatch(updateClosure({ currentCloseCreditStep: Step.START }));
    setHasStarted(true);
  });

  /** Asks the bank anew, and goes on from the start. */
  async function check() {
    setIsChecking(true);
    await Promise.all([checkClosure(), refetchActivitiesAndBalances()]).then(
      ([{ errorCodes: codes, interest: upToToday }]) => {
        setInterest(upToToday);
        const next = codes.length > 0 ? Step.PRE_CHECK_ERROR : Step.REQUIREMENT;
        dispatch(updateClosure({ errorCodes: codes, currentCloseCreditStep: next, stepHistory: [Step.START] }));
      },
      (error) => {
        // None is left: it has been closed on another phone.
        const isClosed = ErrorService.getErrorCode(error) === GqlErrorCodes.Forbidden;
        dispatch(updateClosure({ currentCloseCreditStep: isClosed ? Step.CLOSED : Step.START, stepHistory: [] }));
        if (!isClosed) openErrorAlert();
      },
    );
    setIsChecking(false);
  }

  function goNext() {
    const next = step && NEXT_STEPS[step];
    if (step && next) dispatch(updateClosure({ currentCloseCreditStep: next, stepHistory: [...stepHistory, step] }));
    else if (!isChecking) void check();
  }

  function goBack() {
    // Another phone may have moved the money meanwhile.
    if (step === Step.TRANSFER_POSITIVE_BALANCE) return void check();
    const previous = stepHistory.at(-1);
    if (previous) dispatch(updateClosure({ currentCloseCreditStep: previous, stepHistory: stepHistory.slice(0, -1) }));
    else NavigationService.goBack();
  }

  return { step, errorCodes, interest, isChecking, errorAlert, check, goNext, goBack };
}
