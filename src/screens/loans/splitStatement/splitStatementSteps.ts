/** In their order. */
export const SplitStatementStep = {
  INTRODUCTION: 'INTRODUCTION',
  ELIGIBLE_AMOUNT: 'ELIGIBLE_AMOUNT',
  CALCULATOR: 'CALCULATOR',
  ADD_NAME: 'ADD_NAME',
  TNC: 'TNC',
  CONFIRMATION: 'CONFIRMATION',
} as const;
export type SplitStatementStep = (typeof SplitStatementStep)[keyof typeof SplitStatementStep];

/** `SPLIT_AND_REPAY` leaves a part of the statement to pay. */
export const SplitStatementType = { SPLIT_AND_REPAY: 'SPLIT_AND_REPAY', SPLIT_BALANCE: 'SPLIT_BALANCE' } as const;
export type SplitStatementType = (typeof SplitStatementType)[keyof typeof SplitStatementType];
