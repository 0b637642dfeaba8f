/*
 * Turns an investment order into groups of label and value rows for its detail. The order's
 * status, term and executed quantity decide which values are filled in and whether there is a
 * third group with the costs. Amounts go through amountWithCurrency in the order's currency, and
 * the two prices also take the decimal places that useInvestmentOrder finds for the instrument.
 * The hook keeps no state of its own, so the rows follow the order passed in at each render.
 */
import '#/domain/activities/detail/texts';
import '#/domain/investments/orders/orderTexts';
import { Decimal } from 'decimal.js';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { addCommas } from '#/components/numbers/decimalText';
import { amountWithCurrency, NO_BREAK_SPACE } from '#/components/numbers/money';
import {
  ActivityInvestmentOrderTerm as InvestmentOrderTerm,
  ActivityInvestmentOrderStatus as Status,
} from '#/core/graphql/schema.generated';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { HIDE_BREAKDOWN_STATUSES } from '#/domain/activities/records/investments/orderLabels';
import { type InvestmentOrder, useInvestmentOrder } from '#/domain/activities/records/investments/useInvestmentOrder';
import { getTradingFeeTranslation, OrderDirection, OrderType } from '#/domain/investments/orders/orders';
import { getDisplayedFees, getOrderTermText } from './orderTexts';

/**
 * An order in one of these statuses can still run until its expiry date, which is why useOrderRows
 * shows the last day for them.
 */
export const OPEN_ORDER_STATUSES: readonly Status[] = [Status.Confirmed, Status.Executing, Status.PartiallyExecuted];

/** The order's terms, and once it has ended, what came of it. */
export function useOrderRows(order: InvestmentOrder): InfoRowProps[][] {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const dates = useDayjsi18n();
  const { asset, priceDecimalPlaces } = useInvestmentOrder(order);
  const { status, orderType, orderTerm, expiryDate, currency, priceLimit, averagePrice } = order;
  const { executedQuantity, unexecutedQuantity, sharesQuantity, heldAmount, estimatedCost, estimatedFees } = order;
  const isPurchase = order.orderDirection === OrderDirection.Buy;
  const isOpen = OPEN_ORDER_STATUSES.includes(status);
  // Both parts must be above zero. An order for 10 with 4 executed shows 4 and 6, while 0 or 10
  // executed would only repeat the total quantity, so those rows stay empty.
  const isPartial = executedQuantity > 0 && unexecutedQuantity > 0;

  // The no-break space keeps the count and its unit on one line. Without an asset the count stands
  // alone, with no trailing space.
  const quantity = (count: number) => (asset ? addCommas(count) + NO_BREAK_SPACE + asset : addCommas(count));
  // Fees raise what a buyer pays and lower what a seller receives: a cost of 1000 with fees of 15
  // gives 1015 for a purchase and 985 for a sale. Decimal keeps the sum free of binary rounding
  // errors.
  const total = new Decimal(estimatedCost.amount)[isPurchase ? 'plus' : 'minus'](estimatedFees.totalAmount.amount);
  const money = amountWithCurrency(total, currency);
  const term = getOrderTermText(orderTerm);
  // What has ended for another reason never reaches its last day.
  const hasLastDay = isOpen || (status === Status.Expired && orderTerm === InvestmentOrderTerm.Gtd);
  // Lifts the number out of the nested amount, giving the flat shape that getDisplayedFees is
  // called with below.
  const fees = estimatedFees.fees.map(({ name, amount }) => ({ feeName: name, amount: amount.amount }));

  // A row that does not apply keeps its place with an undefined value. For example, a cancelled
  // good-till-date order has neither term nor expiry date here, while an expired one has both.
  const terms = [
    {
      label: t('investments.order.confirmation.fields.orderType'),
      value: t(orderType === OrderType.Market ? 'investments.order.marketOrder' : 'investments.order.limitOrder'),
    },
    {
      label: t('transactions.activityDetail.investmentTradeOrder.fields.limitPrice'),
      value: priceLimit && amountWithCurrency(priceLimit.amount, currency, priceDecimalPlaces),
    },
    {
      label: t('transactions.activityDetail.investmentTradeOrder.fields.term'),
      // "Until a date" says nothing without the date.
      value: term && (hasLastDay || orderTerm !== InvestmentOrderTerm.Gtd) ? t(term) : undefined,
    },
    {
      label: t('transactions.activityDetail.investmentTradeOrder.fields.expiryDate'),
      value: expiryDate && hasLastDay ? dates.getLocalisedFormat('dayMonthYear', expiryDate) : undefined,
    },
  ];
  const progress = [
    { label: t('transactions.activityDetail.investmentTradeOrder.fields.quantity'), value: quantity(sharesQuantity) },
    {
      label: t('transactions.activityDetail.investmentTradeOrder.fields.executedQuantity'),
      value: isPartial ? quantity(executedQuantity) : undefined,
    },
    {
      label: t('transactions.activityDetail.investmentTradeOrder.fields.remainingQuantity'),
      value: isPartial ? quantity(unexecutedQuantity) : undefined,
    },
    {
      label: t('transactions.activityDetail.investmentTradeOrder.fields.averagePrice'),
      value: averagePrice ? amountWithCurrency(averagePrice, currency, priceDecimalPlaces) : undefined,
    },
    {
      label: t('transactions.activityDetail.investmentTradeOrder.fields.ringfenced'),
      value: heldAmount ? amountWithCurrency(heldAmount.amount, currency) : undefined,
    },
  ];
  // With nothing executed there is no cost to break down, so the callers get two groups instead of
  // three.
  if (HIDE_BREAKDOWN_STATUSES.includes(status) || executedQuantity === 0) return [terms, progress];

  // Reads as a sum from top to bottom: the consideration, the fees, then the total. The total
  // comes from the order's own fee total and not from adding up the fee rows, so it does not
  // depend on which fees getDisplayedFees returns.
  const breakdown = [
    {
      label: t('transactions.activityDetail.investmentTradeOrder.fields.consideration'),
      value: amountWithCurrency(estimatedCost.amount, currency),
    },
    ...getDisplayedFees(fees).map(({ feeName, amount }) => ({
      label: getTradingFeeTranslation(translate, feeName),
      value: amountWithCurrency(amount, currency),
    })),
    {
      label: t(`transactions.activityDetail.investmentTradeOrder.fields.${isPurchase ? 'totalCost' : 'totalProceeds'}`),
      value: money,
    },
  ];
  return [terms, progress, breakdown];
}
