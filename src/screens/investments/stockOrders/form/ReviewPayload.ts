import type { InvestmentOrderTerm, InvestmentOrderType } from '#/core/graphql/schema.generated';
import type { EnteredSize } from '../submit/submitStockOrder';
import type { OrderFeeTotalFragment } from './estimates.generated';

/** An order as the customer has entered it, on its way to the confirmation. */
export type ReviewPayload = {
  /** Of the open order that is changed. */
  orderId?: string;
  /** The order's total. */
  sharesQuantity: number;
  priceLimit?: number;
  entered: EnteredSize;
  orderType: InvestmentOrderType;
  isOddLotOrder: boolean;
  /** An instant as ISO 8601 text. */
  expiryDate?: string;
  orderTerm?: InvestmentOrderTerm;
  /** Of a change, as the estimate gave them. */
  estimatedFees?: OrderFeeTotalFragment;
  /** Of a change, as the estimate gave it: for which an order for one day stands. */
  tradingDay?: string;
  estimatedCost?: { amount: number; currency: string };
};
