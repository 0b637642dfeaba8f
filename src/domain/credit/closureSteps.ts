/**
 * Names the steps of closing a credit account and of moving a positive balance out, which the
 * credit state stores.
 */
export const CloseCreditStep = {
  START: 'START',
  PRE_CHECK_ERROR: 'PRE_CHECK_ERROR',
  TRANSFER_POSITIVE_BALANCE: 'TRANSFER_POSITIVE_BALANCE',
  REQUIREMENT: 'REQUIREMENT',
  READY_TO_CLOSE: 'READY_TO_CLOSE',
  ACCEPT_CHANGES: 'ACCEPT_CHANGES',
  CLOSED_ACCOUNT_STATEMENTS: 'CLOSED_ACCOUNT_STATEMENTS',
  PENDING: 'PENDING',
  CLOSED: 'CLOSED',
} as const;
/**
 * Built from the keys, so each key must equal its value.
 */
export type CloseCreditStep = keyof typeof CloseCreditStep;

export const TransferPositiveBalanceStep = { START: 'START', DONE: 'DONE' } as const;
export type TransferPositiveBalanceStep = keyof typeof TransferPositiveBalanceStep;
