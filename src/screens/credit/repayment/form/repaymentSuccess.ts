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
  /** The hour at which rules run had passed, so the first repayment is made at once. */
  runsNow: boolean;
  /** What was overdue when the customer decided. */
  pastDue: number;
};

const { TODAY, A_SPECIFIC_DATE } = RecurringRepaymentOptions;

const MINUTE = 60_000;

/** The bank says whether it has paid, and on which day it will: the phone's "today" need not be the bank's. */
export function successOf<Draft extends Pick<RepaymentDraft, 'whenCondition'>>(
  order: Draft,
  {
    id,
    nextRunDate,
    startDate,
    createdAt,
  }: Pick<RepaymentRuleFragment, 'id' | 'nextRunDate' | 'startDate' | 'createdAt'>,
) {
  const chosen = order.whenCondition.type;
  const later = chosen === TODAY ? A_SPECIFIC_DATE : chosen;
  const date = nextRunDate ?? startDate;
  return {
    transactionId: id,
    runsNow: Date.parse(date) - Date.parse(createdAt) < MINUTE,
    type: nextRunDate ? TransferSuccessType.SCHEDULE_REPAYMENT_SUCCESS : TransferSuccessType.TRANSFER_SUCCESS,
    draft: { ...order, whenCondition: { ...order.whenCondition, type: nextRunDate ? later : TODAY, date } },
  };
}
