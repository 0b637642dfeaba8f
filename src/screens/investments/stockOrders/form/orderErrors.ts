/*
 * Decides what the form says about an order's size and its limit price. The functions are pure and
 * return text keys, or undefined when there is nothing to say. The size checks stop at the first
 * broken rule, so the order of the checks is the order of importance. `useStockOrderForm` calls
 * the size check for its direction, and the price check for limit orders; any size message blocks
 * the review, while a price note does so only when `isError` is set.
 */
import './texts';
import { Decimal } from 'decimal.js';
import {
  InvestmentExchangeCountryCode,
  InvestmentMarketStatus,
  InvestmentOrderDirection,
} from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { US_LIMIT_ORDER_PRICE_THRESHOLD } from '#/domain/investments/orders/tradingConstants';
import { type InvestmentGqlErrorCodes, InvestmentGqlErrors } from '../../InvestmentErrors';
import type { OrderStockInfo, OrderStockQuotes } from '../quotes/useInvestmentOrderData';
import {
  getHasReachedAggressiveSpreadPrice,
  getHasReachedMaxSpreadPrice,
  getNearestPrice,
  getSignedIntervals,
  type SpreadTables,
} from '../steps/orderSteps';
import type { EditModeParams } from './EditModeParams';
import { StockOrderMethod } from './useStockOrderMethodSelector';

type QuantityValidationError =
  | typeof InvestmentGqlErrorCodes.estimatedQuantitiesHKLotQuantitiesOutOfRange
  | typeof InvestmentGqlErrorCodes.estimatedTotalCostHKLotQuantitiesOutOfRange;

type Size = {
  numberOfShares?: number;
  selectedStockOrderMethod: StockOrderMethod;
  lotSize?: number | null;
  totalEstimatedCostQuantitiesValidationError?: QuantityValidationError;
  estimatedQuantitiesValidationError?: QuantityValidationError;
};

type Purchase = Size & {
  totalEstimatedCost?: number;
  totalDeltaCost?: number | null;
  totalAvailableBalanceToBuy?: number;
  editModeParams?: EditModeParams;
  exchangeCountryCode?: InvestmentExchangeCountryCode;
};

/**
 * Decimal keeps the remainder exact where plain numbers would drift. Zero shares count as whole
 * lots. The lot size must not be zero, as the remainder would be NaN and count as uneven, so
 * callers test it first.
 */
const isWholeLots = (shares: number, lotSize: number) => new Decimal(shares).mod(lotSize).isZero();

/**
 * If both codes are set, the one from the cost estimate wins.
 */
const bankErrorOf = (size: Size): TextKey | undefined => {
  const code = size.totalEstimatedCostQuantitiesValidationError ?? size.estimatedQuantitiesValidationError;
  return code && InvestmentGqlErrors[code].titleTransKey;
};

/**
 * Holds a change to what is still open: the size may go down, not up. A new order has no
 * `editModeParams` and passes. With 3 shares open, 5 is too many.
 */
function changeErrorOf({ numberOfShares, editModeParams, exchangeCountryCode }: Purchase): TextKey | undefined {
  if (numberOfShares === undefined || !editModeParams) return undefined;
  const isUs = exchangeCountryCode === InvestmentExchangeCountryCode.Us;
  const { unexecutedQuantity } = editModeParams;
  // Any country other than the US, also an unknown one, gets the wording about lots.
  if (numberOfShares > unexecutedQuantity) {
    return isUs
      ? 'investments.order.orderMethodInput.buy.error.edit.sharesExceedRemainingShares'
      : 'investments.order.orderMethodInput.buy.error.edit.lotsExceedRemainingLots';
  }
  // With 3 US shares open, 2.5 is refused. If 2.5 are open, 1.5 is fine, since the order was in
  // fractions already.
  const becomesFraction = isUs && Number.isInteger(unexecutedQuantity) && !Number.isInteger(numberOfShares);
  return becomesFraction
    ? 'investments.order.orderMethodInput.buy.error.edit.wholeSharesToFractionalShares'
    : undefined;
}

/**
 * For a change only the extra cost is held against the balance, and a missing extra cost counts as
 * zero. An unknown balance is never short, and one that is used up exactly is enough: 6000 minus
 * 6000 is not below zero.
 */
function isBalanceShort(order: Purchase, cost: number): boolean {
  const { totalAvailableBalanceToBuy: balance, editModeParams, totalDeltaCost } = order;
  if (balance === undefined) return false;
  return new Decimal(balance).minus(editModeParams ? (totalDeltaCost ?? 0) : cost).lt(0);
}

/** The first rule that a purchase breaks. Lots are checked only once its cost is known. */
export function getBuyStockOrderMethodInputError(order: Purchase): TextKey | undefined {
  const { numberOfShares, totalEstimatedCost, selectedStockOrderMethod, lotSize } = order;
  // These two need no estimate, so they are told even while the cost is unknown.
  const earlier = bankErrorOf(order) ?? changeErrorOf(order);
  if (earlier || numberOfShares === undefined || totalEstimatedCost === undefined) return earlier;

  const isShort = isBalanceShort(order, totalEstimatedCost);
  if (selectedStockOrderMethod !== StockOrderMethod.Lots) {
    return isShort ? 'investments.order.orderMethodInput.buy.error.insufficientBuyingPower' : undefined;
  }
  // Cash comes before evenness: 600 shares in lots of 400, at 6001 with 6000 to spend, give this
  // message and not the one about whole lots.
  if (isShort) return 'investments.order.orderMethodInput.buy.error.lotSizeExceeded';
  return lotSize && !isWholeLots(numberOfShares, lotSize)
    ? 'investments.order.orderMethodInput.buy.error.evenLotSize'
    : undefined;
}

type Sale = Size & { stockSellingPower?: number; isOddLotOrder: boolean; editModeParams?: EditModeParams };

export function getSellStockOrderMethodInputError(order: Sale): TextKey | undefined {
  const { numberOfShares, stockSellingPower, isOddLotOrder, editModeParams, lotSize } = order;
  // The shares of an open order are set aside for it already.
  const available = editModeParams ? editModeParams.unexecutedQuantity : stockSellingPower;
  // While the available quantity is unknown, this rule is skipped. Selling exactly what is
  // available is allowed.
  if (numberOfShares !== undefined && available !== undefined && numberOfShares > available) {
    return 'investments.order.orderMethodInput.sell.error.insufficientShares';
  }
  // An odd lot is exempt, since it is less than a lot by nature. No size yet counts as zero, which
  // is even. Unlike for a purchase, the bank's code comes last here.
  const isUneven = lotSize && !isOddLotOrder && !isWholeLots(numberOfShares ?? 0, lotSize);
  return isUneven ? 'investments.order.orderMethodInput.buy.error.evenLotSize' : bankErrorOf(order);
}

type BasePrice = { closePrice?: number | null; marketPrice?: number | null; marketStatus: InvestmentMarketStatus };

/** What a limit is held against. */
export function getBasePrice({ closePrice, marketPrice, marketStatus }: BasePrice): number | undefined {
  // Only a suspended stock falls back on its closing price. Any status besides these three gives
  // no base, and so no remark on distance.
  const { Open, Closed, Suspended } = InvestmentMarketStatus;
  if (marketStatus === Open || marketStatus === Closed) return marketPrice ?? undefined;
  return marketStatus === Suspended ? (marketPrice ?? closePrice ?? undefined) : undefined;
}

type LimitPrice = {
  limitPrice: number;
  orderDirection: InvestmentOrderDirection;
  quotes: OrderStockQuotes;
  info: Pick<OrderStockInfo, 'exchangeCountryCode' | 'etfData'>;
  spreadTables?: SpreadTables;
};

/**
 * `price` is set only for a limit that is off the grid, where it is the nearest valid price to
 * suggest.
 */
export type LimitPriceNote = { key: TextKey; isError: boolean; price?: number };

/**
 * Measures the limit in price steps, not in percent. The maximum spread is tested first, so it
 * wins where both remarks would apply. A missing ask or bid is replaced by the base price.
 */
function hongKongNoteOf({ limitPrice, orderDirection, quotes, info, spreadTables }: LimitPrice, base: number) {
  const grid = { etfData: info.etfData, spreadTables };
  const intervalsFrom = (price: number) => getSignedIntervals({ ...grid, price }, limitPrice);
  if (getHasReachedMaxSpreadPrice({ orderDirection, priceIntervals: intervalsFrom(base) })) {
    return { key: 'investments.order.limitPriceInput.error.maxSpread', isError: false } as const;
  }
  const isAggressive = getHasReachedAggressiveSpreadPrice({
    orderDirection,
    askPriceIntervals: intervalsFrom(quotes.ask ?? base),
    bidPriceIntervals: intervalsFrom(quotes.bid ?? base),
  });
  return isAggressive
    ? ({ key: 'investments.order.limitPriceInput.error.aggressive', isError: false } as const)
    : undefined;
}

/** What to say of a limit: an error keeps the order back, a remark does not. */
export function getLimitPriceNote(limit: LimitPrice): LimitPriceNote | undefined {
  const { limitPrice, orderDirection, quotes, info, spreadTables } = limit;
  // Told first: a price between two steps would count as one that is far away.
  const price = getNearestPrice({ ...info, spreadTables, price: limitPrice });
  if (limitPrice && price) return { key: 'investments.order.limitPriceInput.error.offGrid', isError: true, price };

  const base = getBasePrice({ ...quotes, marketPrice: quotes.lastTradePrice });
  // Also keeps the division below from having a base of zero.
  if (!limitPrice || !base) return undefined;
  if (info.exchangeCountryCode === InvestmentExchangeCountryCode.Hk) return hongKongNoteOf(limit, base);

  // The distance is a signed share of the base: with a base of 100, a limit of 105 gives 0.05 and
  // one of 95 gives -0.05. Only the side that is worse for the customer draws a remark: a purchase
  // above the base or a sale below it. A distance equal to the threshold draws none.
  const distance = new Decimal(limitPrice).minus(base).div(base);
  const isAggressive =
    orderDirection === InvestmentOrderDirection.Buy
      ? distance.gt(US_LIMIT_ORDER_PRICE_THRESHOLD)
      : distance.lt(-US_LIMIT_ORDER_PRICE_THRESHOLD);
  return isAggressive ? { key: 'investments.order.limitPriceInput.error.aggressive', isError: false } : undefined;
}
