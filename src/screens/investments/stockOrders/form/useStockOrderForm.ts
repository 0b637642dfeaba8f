/*
 * Brings the parts of the order form together: what was entered, the size with its estimate, the
 * time limit and the messages about them. The entry feeds the size and time hooks, their results
 * feed the error checks, and these decide whether the order is ready. `review` then records the
 * step and passes the order on to `onPressReview`.
 */
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { InvestmentOrderDirection, InvestmentOrderTerm, InvestmentOrderType } from '#/core/graphql/schema.generated';
import { useOrderModificationFeatureFlag } from '#/domain/investments/orders/useOrderModificationFeatureFlag';
import { stockTradingTaggings } from '../stockTradingTaggings';
import type { OrderFormProps } from './OrderFormProps';
import { getBuyStockOrderMethodInputError, getLimitPriceNote, getSellStockOrderMethodInputError } from './orderErrors';
import { type EnteredOrder, useEnteredOrder } from './useEnteredOrder';
import { useGTDOrder } from './useGTDOrder';
import { useStockOrderMethodInput } from './useStockOrderMethodInput';
import type { StockOrderMethod } from './useStockOrderMethodSelector';

/**
 * A `fixedQuantity` marks the sale of an odd lot. An `entry` from outside lets the input outlive
 * this form.
 */
type Options = OrderFormProps & { method: StockOrderMethod; fixedQuantity?: number; entry?: EnteredOrder };

/** The order as it stands in the form: what is wrong with it, whether it can be reviewed, and its way to the review. */
export function useStockOrderForm({ method, fixedQuantity, ...props }: Options) {
  const { info, orderDirection, editModeParams, buyingPower, stockSellingPower } = props;
  const canChangeOrders = useOrderModificationFeatureFlag();
  const isPurchase = orderDirection === InvestmentOrderDirection.Buy;
  // Hooks must run on each render, so an own entry is made even when one is passed in; it is then
  // left unused.
  const ownEntry = useEnteredOrder(props);
  const entry = props.entry ?? ownEntry;
  const { orderType: selectedOrderType } = entry;
  const orderTypeToggleProps = {
    options: props.orderTypeOptions,
    selectedKey: selectedOrderType,
    onPressTap: entry.setOrderType,
  };
  const isLimit = selectedOrderType === InvestmentOrderType.Limit;
  const isOddLotOrder = fixedQuantity !== undefined;
  // What is available is money for a purchase and shares for a sale.
  const order = useStockOrderMethodInput({
    ...props,
    entry,
    selectedOrderType,
    selectedStockOrderMethod: method,
    isOddLotOrder,
    fixedQuantity,
    available: isPurchase ? buyingPower : stockSellingPower,
  });
  const gtd = useGTDOrder({
    exchangeCountryCode: info.exchangeCountryCode,
    editModeParams,
    entry,
    isEnabled: true,
  });
  const { estimate, sharesQuantity } = order;
  const orderTerm = gtd.selectedTimeInForceMethod?.key;

  const size = { ...order, numberOfShares: sharesQuantity, selectedStockOrderMethod: method, lotSize: info.lotSize };
  const sizeErrorKey = isPurchase
    ? getBuyStockOrderMethodInputError({
        ...size,
        editModeParams,
        exchangeCountryCode: info.exchangeCountryCode,
        totalEstimatedCost: estimate?.totalEstimatedCost.amount,
        totalDeltaCost: estimate?.totalDeltaCost?.amount,
        totalAvailableBalanceToBuy: buyingPower,
      })
    : getSellStockOrderMethodInputError({ ...size, stockSellingPower, isOddLotOrder, editModeParams });
  const limitNote = isLimit ? getLimitPriceNote({ ...props, limitPrice: order.limitPrice }) : undefined;
  // A remark on the limit leaves the order free to go on; only a note marked as an error stops it.
  const hasErrors = Boolean(sizeErrorKey || limitNote?.isError);

  // For a new order the first comparison is already true, as a price is never equal to undefined,
  // so the later ones do not read from missing params. The expiry is compared by its Hong Kong
  // day, so another time on the same day is no change, and it counts only for a Gtd order.
  const hasChanged =
    order.limitPrice !== editModeParams?.priceLimit ||
    sharesQuantity !== editModeParams.unexecutedQuantity ||
    orderTerm !== editModeParams.orderTerm ||
    (orderTerm === InvestmentOrderTerm.Gtd && toHongKongDay(gtd.selectedTimeInForceDate) !== editModeParams.expiryDate);
  // A new order needs no difference; a change needs both the feature flag and something that
  // differs.
  const isAllowed = !editModeParams || (canChangeOrders && hasChanged);
  // Zero shares, a missing estimate or one still under way all hold the order back.
  const isReady = Boolean(sharesQuantity && estimate) && !order.isEstimating && !hasErrors && isAllowed;

  // Call it only when `isReady` is true: it does not test that itself, and an unknown size would
  // go out as 0 shares.
  async function review() {
    Tagger.track(stockTradingTaggings.invest_stock_trading_order_previewed, {
      [EventTaggingAttributeName.Direction]: orderDirection,
      [EventTaggingAttributeName.Market]: info.exchangeCountryCode ?? info.tradingCurrency,
      [EventTaggingAttributeName.OrderType]: selectedOrderType,
      [EventTaggingAttributeName.Price]: order.price ?? 0,
      [EventTaggingAttributeName.Ric]: info.ric,
      [EventTaggingAttributeName.Shares]: sharesQuantity ?? 0,
      [EventTaggingAttributeName.TimeInForce]: orderTerm ?? '',
    });
    // A new order is priced by its preview; a change by its estimate, whose fees may have risen since it was read.
    const [, latest] = editModeParams ? await order.estimateAgain().catch(() => []) : [];
    // If the new estimate fails, the catch yields an empty list, `latest` is undefined and the
    // estimate already on screen is used.
    const reviewed = latest?.data?.estimateOrderCost ?? estimate;
    // Fees go along only for a change, and a limit price only for a limit order. The promise
    // settles once `onPressReview` is done, and its failure reaches the caller.
    await props.onPressReview({
      orderId: editModeParams?.orderId,
      sharesQuantity: sharesQuantity ?? 0,
      priceLimit: isLimit ? order.limitPrice : undefined,
      entered: order.entered,
      orderType: selectedOrderType,
      isOddLotOrder,
      // A day order keeps the date that was chosen before, for when the customer comes back to it.
      expiryDate: orderTerm === InvestmentOrderTerm.Gtd ? gtd.selectedTimeInForceDate?.toISOString() : undefined,
      orderTerm,
      estimatedFees: editModeParams ? reviewed?.estimatedFees : undefined,
      estimatedCost: reviewed?.estimatedCost,
      tradingDay: reviewed?.tradingDay,
    });
  }

  return { order, gtd, isLimit, orderTypeToggleProps, sizeErrorKey, limitNote, hasErrors, isReady, review };
}
