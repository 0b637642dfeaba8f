import { useState } from 'react';
import type { AppError } from '#/core/errors/AppError';
import type { SubmissionState, Submit } from '#/core/submission/useSubmission';
import { PaymentsErrorCodes } from './PaymentsErrors';

const CODES = [PaymentsErrorCodes.BillPaidAlready, PaymentsErrorCodes.PlannedAlready] as const;
export type OrderedAlready = (typeof CODES)[number];

/** For orders that the bank asks about before it makes the same one twice: what `OrderedAlreadyPopup` shows. */
export function useOrderedAlready<Order>() {
  const [question, setQuestion] = useState<{ order: Order; reason: OrderedAlready }>();
  const forget = () => setQuestion(undefined);
  return {
    /** Takes a refusal, and says whether it is that question. */
    ask({ errorCode }: AppError, order: Order): boolean {
      const reason = CODES.find((code) => code === errorCode);
      setQuestion(reason && { order, reason });
      return reason !== undefined;
    },
    forget,
    popupOf: ({ page, isSubmitting, submit }: SubmissionState & Submit<Order>) => ({
      reason: page ? undefined : question?.reason,
      isLoading: isSubmitting,
      onRepeat: () => question && submit(question.order, true),
      onCancel: forget,
    }),
  };
}
