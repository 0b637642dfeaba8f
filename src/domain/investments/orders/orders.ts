import { Decimal } from 'decimal.js';
import {
  InvestmentOrderDirection as OrderDirection,
  InvestmentOrderFees as OrderFees,
  InvestmentOrderPrice as OrderPrice,
  InvestmentOrderType as OrderType,
  ActivityInvestmentOrderStatus as Status,
} from '#/core/graphql/schema.generated';
import type { DynamicTranslationOptions } from '#/core/texts/useDynamicTranslation';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import './orderTexts';

export { OrderDirection, OrderFees, OrderPrice, OrderType };

/** Nothing more will trade, though a part may have. */
export const ENDED_STATUSES: readonly Status[] = [Status.Cancelled, Status.Expired, Status.Rejected];

/** An order as the bank previews it, before the customer confirms it. */
type UnconfirmedOrder = {
  orderType: OrderType;
  orderDirection: OrderDirection;
  /** What the market asks, for an order at market price. */
  exchangeSharePrice?: number | null;
  priceLimit?: number | null;
  estimatedCost: { amount: number };
  estimatedFees: { totalAmount: { amount: number } };
};

export const getPriceFromUnconfirmedOrder = (
  order: Pick<UnconfirmedOrder, 'orderType' | 'exchangeSharePrice' | 'priceLimit'>,
): number | null | undefined => (order.orderType === OrderType.Market ? order.exchangeSharePrice : order.priceLimit);

/** What a buyer pays, or what a seller gets. */
export function getTotalCostWithFeesFromUnconfirmedOrder({
  orderDirection,
  estimatedCost,
  estimatedFees,
}: Pick<UnconfirmedOrder, 'orderDirection' | 'estimatedCost' | 'estimatedFees'>): number {
  const fees = estimatedFees.totalAmount.amount;
  const cost = new Decimal(estimatedCost.amount);
  return (orderDirection === OrderDirection.Buy ? cost.plus(fees) : cost.minus(fees)).toNumber();
}

/** The places of the steps in which a figure is entered: 2 for 0.01, but -1 for 10. */
export const getDecimalPlacesFromInterval = (interval: number | null | undefined): number =>
  interval ? 0 - new Decimal(interval).e : 0;

/** Nothing uses it yet. */
export const nullAsUndefined = <Value>(value: Value | null): Value | undefined => value ?? undefined;

export const getOrderDirectionLabel = (direction: OrderDirection, t: TranslationFunction): string =>
  t(`investments.order.direction.${direction}`);

type DynamicTranslation = (key: string, options: DynamicTranslationOptions) => string;

/** The bank may name a fee that the app does not know yet. */
export const getTradingFeeTranslation = (translate: DynamicTranslation, name: string): string =>
  translate(`investments.order.fee.${name}`, { fallback: name, logNamespace: 'tradingFee' });
