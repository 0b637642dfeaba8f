import { RecurringRepaymentOptions } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import type { RepaymentRuleFragment } from '#/domain/credit/repayment/repayment.generated';
import type { RepaymentDraft } from '../repaymentOrder';

export const TransferSuccessType = {
  TRANSFER_SUCCESS: 'TRANSFER_SUCCESS',
  SCHEDULE_REPAYMENT_SUCCESS: 'SCHEDULE_REPAYMENT_SUCCESS',
} as const;
export type TransferSuccessType = keyof typeof TransferSuccessType;

export type RepaymentSuccess = {
  type: TransferSuccessType;
  draft: RepaymentDraft;
  transactionId: string;
  /** What was overdue when the customer decided. */
  pastDue: number;
};

const { TODAY, A_SPECIFIC_DATE } = RecurringRepaymentOptions;

/** The bank says whether it has paid, and on which day it will: the phone's "today" need not be the bank's. */
export function successOf<Draft extends Pick<RepaymentDraft, 'whenCondition'>>(
  order: Draft,
  { id, nextRunDate, startDate }: Pick<RepaymentRuleFragment, 'id' | 'nextRunDate' | 'startDate'>,
) {
  const chosen = order.whenCondition.type;
  const later = chosen === TODAY ? A_SPECIFIC_DATE : chosen;
  return {
    transactionId: id,
    type: nextRunDate ? TransferSuccessType.SCHEDULE_REPAYMENT_SUCCESS : TransferSuccessType.TRANSFER_SUCCESS,
    draft: { ...order, whenCondition: { ...order.whenCondition, type: nextRunDate ? later : TODAY, date: startDate } },
  };
}
