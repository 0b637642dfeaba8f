import type { StepTable } from '#/core/state/flow/flowState';
import type { SourceAccount } from '../transfers/PaymentData';

export const ApproveRequestSteps = {
  SET_TRANSFER_LIMIT: 'SET_TRANSFER_LIMIT',
  CHOOSE_PAYMENT_ACCOUNT: 'CHOOSE_PAYMENT_ACCOUNT',
  SUCCESS: 'SUCCESS',
} as const;
export type ApproveRequestSteps = keyof typeof ApproveRequestSteps;

export const TransitionTypes = { OK: 'OK' } as const;
export type TransitionTypes = keyof typeof TransitionTypes;

export const approveRequestStepOrder: readonly ApproveRequestSteps[] = Object.values(ApproveRequestSteps);

export const approveRequestNavigationFlow: StepTable<ApproveRequestSteps, TransitionTypes> = {
  SET_TRANSFER_LIMIT: { on: { OK: ApproveRequestSteps.CHOOSE_PAYMENT_ACCOUNT } },
  CHOOSE_PAYMENT_ACCOUNT: { on: { OK: ApproveRequestSteps.SUCCESS } },
  SUCCESS: { on: {} },
};

type ReceivedRequest = {
  requestId: string;
  requesterName: string;
  requesterId?: string;
  currency: string;
  description: string;
  amount: number;
};

export type ApproveRequestData = { receivedRequest: ReceivedRequest; fromAccount?: SourceAccount };

export const initialApproveRequestData: ApproveRequestData = {
  receivedRequest: { requestId: '', requesterName: '', currency: '', description: '', amount: 0 },
};
