import { useState } from 'react';
import { type Journey, Logger, Squad } from '#/core/log/Logger';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { LoanType } from '#/domain/loans/loanTypes';
import { applyOnLine, type LoanMutation } from './applyOnLine';
import { endingOfLoan, endingOfRefusal, type LoanEnding } from './loanEndings';
import { useLoanSubmission } from './useLoanSubmission';

export type LoanApplication<Order> = LoanMutation<Order> & {
  journey: Journey;
  /** For the log. */
  failure: string;
  /** A refusal of the kind's own, which leaves the customer on the confirmation. */
  isRejection?(errorCode: string): boolean;
};

/** Submits a split or a balance transfer, and keeps what came of it: an ending, or a refusal for a popup. */
export function useApplyOnLine<Order>(
  loanType: LoanType,
  { journey, failure, isRejection, ...mutation }: LoanApplication<Order>,
  onEnd?: (ending: LoanEnding) => void,
) {
  const [ending, setEnding] = useState<LoanEnding>();
  const [errorCode, setErrorCode] = useState<string>();
  const popup = useIsVisible();

  function end(result: LoanEnding) {
    setEnding(result);
    onEnd?.(result);
  }

  const submission = useLoanSubmission(loanType, applyOnLine(mutation), {
    onDone: (loan) => end(endingOfLoan(loan)),
    onProcessing: (loan) => end(endingOfLoan(loan)),
    onRefused(error) {
      const result = isRejection?.(error.errorCode) ? undefined : endingOfRefusal(error);
      if (result?.status === 'UNKNOWN_ERROR') {
        Logger.error(error, { debugMessage: failure }, { squad: Squad.LENDING, journey });
      }
      if (result) return end(result);
      setErrorCode(error.errorCode);
      popup.show();
    },
  });

  return { submission, ending, refusal: { errorCode, isVisible: popup.isVisible, onClose: popup.hide } };
}
