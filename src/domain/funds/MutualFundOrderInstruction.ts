import { MutualFundOrderSide } from '#/core/graphql/schema.generated';

export const MutualFundOrderInstruction = {
  Buy: MutualFundOrderSide.Buy,
  RecurringBuy: 'RECURRING_BUY',
  Sell: MutualFundOrderSide.Sell,
  Rebalance: 'REBALANCE',
} as const;
export type MutualFundOrderInstruction = (typeof MutualFundOrderInstruction)[keyof typeof MutualFundOrderInstruction];

export const OrderAmountValidationErrorType = {
  UnderMinAmount: 'UnderMinAmount',
  OverMaxAmount: 'OverMaxAmount',
} as const;
export type OrderAmountValidationErrorType =
  (typeof OrderAmountValidationErrorType)[keyof typeof OrderAmountValidationErrorType];
