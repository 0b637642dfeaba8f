import { Decimal } from 'decimal.js';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type {
  ActivityInvestmentOrderStatus,
  InvestmentOrderDirection,
  InvestmentOrderTerm,
  InvestmentOrderType,
} from '../../frame/schema.generated.ts';
import { findInstrument, type Instrument } from '../../investments/instruments/catalogue.ts';
import type { Tier } from '../../investments/tiers/tierFees.ts';
import type { Fee } from './fees.ts';

export interface Order {
  readonly id: string;
  readonly customerId: string;
  readonly ric: string;
  readonly direction: InvestmentOrderDirection;
  readonly type: InvestmentOrderType;
  readonly isOddLot: boolean;
  readonly createdAt: string;
  /** The market's price at the preview, then at the confirmation. */
  quotedPrice: string;
  /** A market order gets the quoted price, since the market was open when it was sent. */
  hasFirmQuote?: boolean;
  /** What the customer read before confirming it. */
  reviewed?: { price: string; fees: string };
  status: ActivityInvestmentOrderStatus;
  quantity: string;
  limit?: string;
  term?: InvestmentOrderTerm;
  /** By the market's own calendar. */
  expiryDate: string;
  executedQuantity: string;
  executedAmount: string;
  /** Of the parts that have traded. Amounts are in cents, and say less about the price of a fraction. */
  averagePrice?: string;
  /** Charged so far. */
  fees: Fee[];
  /** By which the customer has agreed to the fees. It may trade in a month with another. */
  agreedTier?: Tier;
  /** The request that confirmed it. */
  requestId?: string;
  /** When it reached the market. */
  sentAt?: string;
  /** What the customer's answers allowed them in virtual assets then, in dollars. */
  allowedExposure?: string;
  /** The market will turn it down. */
  isRejected?: boolean;
  activityId?: string;
  /** Of cash for a purchase, of shares for a sale. */
  holdId?: string;
  /** Pays instead of the investment cash account. */
  accountId?: string;
  /** The plan that placed it. */
  ruleId?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    investmentOrders: Order[];
  }
}

const REFUSALS = {
  QUANTITY_OUT_OF_RANGE: 'ERR_INVEST_OMS_101',
  COST_QUANTITY_OUT_OF_RANGE: 'ERR_INVEST_OMS_102',
  PRICE_OUT_OF_RANGE: 'ERR_INVEST_OMS_103',
  INSUFFICIENT_CASH: 'ERR_INVEST_OMS_104',
  INSUFFICIENT_SHARES: 'ERR_INVEST_OMS_105',
  TYPE_NOT_OFFERED: 'ERR_INVEST_OMS_106',
  SUSPENDED: 'ERR_INVEST_OMS_107',
  NOT_OPEN: 'ERR_INVEST_OMS_108',
  PREVIEW_EXPIRED: 'ERR_INVEST_OMS_109',
  INVALID_EXPIRY: 'ERR_INVEST_OMS_110',
  DECLINED: 'ERR_INVEST_OMS_111',
  AMOUNT_TOO_SMALL: 'ERR_INVEST_OMS_113',
  NOT_LISTED: 'ERR_INVEST_OMS_114',
  DAY_IS_OVER: 'ERR_INVEST_OMS_115',
  FEES_ROSE: 'ERR_INVEST_OMS_116',
  CHANGED_SINCE: 'ERR_INVEST_OMS_117',
  PLAN_ENDED: 'ERR_INVEST_OMS_118',
};

export type Obstacle = keyof typeof REFUSALS;

export const orderRefusal = (reason: Obstacle) =>
  new BankError(REFUSALS[reason], 'The order cannot be placed.', { reason });

export const ordersOf = (bank: Bank, customerId: string): Order[] =>
  bank.state.investmentOrders.filter((order) => order.customerId === customerId).reverse();

export function ownOrder(bank: Bank, customerId: string, orderId: string): Order {
  const order = ordersOf(bank, customerId).find(({ id }) => id === orderId);
  if (!order) throw forbidden('order');
  return order;
}

/** On the market, and not carried out in full. */
export const isOpenOrder = ({ status }: Order) => status === 'CONFIRMED' || status === 'PARTIALLY_EXECUTED';

export const unexecutedOf = ({ quantity, executedQuantity }: Order): Decimal => Decimal.sub(quantity, executedQuantity);

export function instrumentOfOrder({ ric }: Pick<Order, 'ric'>): Instrument {
  const instrument = findInstrument(ric);
  if (!instrument) throw new Error(`There is no instrument ${ric}.`);
  return instrument;
}
