import { useState } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import type { AppError } from '#/core/errors/AppError';
import type { SubmissionState, Submit } from '#/core/submission/useSubmission';
import { PaymentsErrorCodes } from './PaymentsErrors';

const CODES = [PaymentsErrorCodes.BillPaidAlready, PaymentsErrorCodes.PlannedAlready] as const;

/** `day`: on which the same bill was or will be paid. */
export type OrderedAlready = { reason: (typeof CODES)[number]; day?: Day };

/** For orders that the bank asks about before it makes the same one twice: what `OrderedAlreadyPopup` shows. */
export function useOrderedAlready<Order>() {
  const [question, setQuestion] = useState<OrderedAlready & { order: Order }>();
  const forget = () => setQuestion(undefined);
  return {
    /** Takes a refusal, and says whether it is that question. */
    ask({ errorCode, additionalData }: AppError, order: Order): boolean {
      const reason = CODES.find((code) => code === errorCode);
      const day = typeof additionalData?.day === 'string' ? additionalData.day : undefined;
      setQuestion(reason && { order, reason, day });
      return reason !== undefined;
    },
    forget,
    popupOf: ({ page, isSubmitting, submit }: SubmissionState & Submit<Order>) => ({
      question: page ? undefined : question,
      isLoading: isSubmitting,
      onRepeat: () => question && submit(question.order, true),
      onCancel: forget,
    }),
  };
}
