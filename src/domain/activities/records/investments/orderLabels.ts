import '#/domain/investments/texts';
import './texts';
import { addCommas } from '#/components/numbers/decimalText';
import { formatCurrency } from '#/components/numbers/money';
import { ActivityStatus, ActivityInvestmentOrderStatus as Status } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { getNonStockPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { ENDED_STATUSES, OrderDirection, OrderType } from '#/domain/investments/orders/orders';
import { getIsFailed } from '../activityAmounts';

/** What an order still holds. Nothing uses it yet. */
export const RINGFENCED_AMOUNT_STATUSES: readonly Status[] = [
  Status.Executing,
  Status.PartiallyExecuted,
  Status.Cancelling,
];
/** Nothing uses it yet. */
export const REMAINING_QUANTITY_STATUSES: readonly Status[] = [Status.Cancelled, Status.Cancelling, Status.Executing];
export const HIDE_BREAKDOWN_STATUSES: readonly Status[] = [Status.Executing, Status.Confirmed, Status.Rejected];
export const INVEST_STOCK_ORDER_FAILED_STATUSES: readonly Status[] = [
  Status.Cancelled,
  Status.Cancelling,
  Status.Expired,
  Status.Rejected,
];

/** It was cancelled or ran out after a part of it had traded. */
export const hasEndedInPart = (status: Status, executedQuantity: number) =>
  ENDED_STATUSES.includes(status) && executedQuantity > 0;

/** It is over, and has traded in full or up to its end. */
export const hasTraded = (status: Status, executedQuantity: number) =>
  status === Status.Filled || hasEndedInPart(status, executedQuantity);

export function getInvestmentStockTransactionTitle(
  direction: OrderDirection | null | undefined,
  ric: string,
  t: TranslationFunction,
): string {
  if (!direction) return t('investments.unknown');
  const side = direction === OrderDirection.Buy ? 'buy' : 'sell';
  return t(`transactions.activityList.investmentTradeOrder.title.${side}`, { stock: formatStockTitle(ric) });
}

type SharesOfRecord = {
  status: ActivityStatus;
  orderSharesQuantity?: number | null;
  orderExecutedSharesQuantity?: number | null;
};

/** What has traded, once an order is over; what was ordered, until then and when nothing has. */
export function getSharesQuantityLabel(record: SharesOfRecord): number {
  const { status, orderSharesQuantity, orderExecutedSharesQuantity: executed } = record;
  const isExecuted = status === ActivityStatus.Executed || (getIsFailed(status) && Boolean(executed));
  return (isExecuted ? executed : undefined) ?? orderSharesQuantity ?? 0;
}

type OrderLine = {
  orderType: OrderType;
  orderStatus: Status;
  quantity: number;
  executedQuantity: number;
  price: number;
  currency: string;
};

const shownQuantityOf = ({ orderStatus, quantity, executedQuantity }: OrderLine) =>
  addCommas(hasTraded(orderStatus, executedQuantity) ? executedQuantity : quantity);

export type StockOrderLine = OrderLine & {
  stockPriceDecimalPlace: number;
  showMarketPriceForMarketOrder?: boolean;
};

export function getInvestmentStockOrderShareQuantityPriceLabel({
  t,
  showMarketPriceForMarketOrder = false,
  ...order
}: StockOrderLine & { t: TranslationFunction }): string {
  const { orderType, orderStatus, executedQuantity, price, currency, stockPriceDecimalPlace } = order;
  const numberOfShares = shownQuantityOf(order);
  const hasPrice =
    orderType === OrderType.Limit || (hasTraded(orderStatus, executedQuantity) && !showMarketPriceForMarketOrder);
  return hasPrice
    ? t('transactions.activityList.investmentStockOrder.shareQuantityAndPrice', {
        numberOfShares,
        price: formatCurrency(price, currency, undefined, stockPriceDecimalPlace),
      })
    : t('transactions.activityList.investmentStockOrder.shareQuantityAndPrice.marketOrder', { numberOfShares });
}

export type VirtualAssetOrderLine = OrderLine & { asset: string };

export function useInvestmentVAOrderQuantityPriceLabel({ asset, ...order }: VirtualAssetOrderLine): string {
  const t = useTranslation();
  return t('transactions.activityList.investmentDigitalAssetOrder.quantityAndPrice', {
    quantity: shownQuantityOf(order),
    asset,
    price:
      order.orderType === OrderType.Limit
        ? formatCurrency(order.price, order.currency, undefined, getNonStockPriceSupportedDecimalPlaces(order.price))
        : t('investments.order.marketPrice'),
  });
}

const PILLS: Partial<Record<string, PillType>> = {
  [Status.PendingConfirmation]: PillType.PROGRESS,
  [Status.Confirmed]: PillType.PROGRESS,
  [Status.Executing]: PillType.PROGRESS,
  [Status.PartiallyExecuted]: PillType.PARTIAL,
  [Status.Filled]: PillType.FREQUENCY,
  [Status.Cancelling]: PillType.FAILED,
  [Status.Cancelled]: PillType.FAILED,
  [Status.Expired]: PillType.FAILED,
  [Status.Rejected]: PillType.FAILED,
};

export function getInvestmentStockOrderStatusPillColor(status: string): PillType {
  const pill = PILLS[status];
  if (pill) return pill;
  Logger.warn(
    `Missing translation in getInvestmentStockOrderStatusPillColor ${status}`,
    {},
    { squad: Squad.INVESTMENTS, journey: Journey.SHARED },
  );
  return PillType.FAILED;
}
