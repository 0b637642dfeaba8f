import type { InvestmentOrderTerm } from '#/core/graphql/schema.generated';

/** The open order that a form changes. */
export type EditModeParams = {
  orderId: string;
  /** Shares that have not traded yet. */
  unexecutedQuantity: number;
  priceLimit: number;
  orderTerm?: InvestmentOrderTerm | null;
  /** A day. */
  expiryDate?: string | null;
};
