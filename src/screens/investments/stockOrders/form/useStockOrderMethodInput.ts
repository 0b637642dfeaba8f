/*
 * Turns an entered size and limit price into a share quantity, its worth in cash and an estimated
 * cost. Data runs one way: an amount of money settles and is turned into shares by one query, then
 * the share quantity settles and is costed by a second. Shares that were typed or chosen skip the
 * first query. The entry itself belongs to the caller; enterShare writes a chosen part of the cash
 * or shares back into it, and the same path then runs again.
 */
import { Decimal } from 'decimal.js';
import { useEffect, useRef } from 'react';
import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { ErrorService } from '#/core/errors/ErrorService';
import { InvestmentOrderDirection, InvestmentOrderType } from '#/core/graphql/schema.generated';
import { InvestmentGqlErrorCodes } from '../../InvestmentErrors';
import type { OrderStockInfo, OrderStockQuotes } from '../quotes/useInvestmentOrderData';
import { getPartOfShares } from '../steps/orderSteps';
import type { EditModeParams } from './EditModeParams';
import {
  useEstimateOrderCostQuery,
  useEstimateOrderQuantityLazyQuery,
  useEstimateOrderQuantityQuery,
} from './estimates.generated';
import type { EnteredOrder } from './useEnteredOrder';
import { StockOrderMethod } from './useStockOrderMethodSelector';

export type StockOrderMarket = {
  info: OrderStockInfo;
  quotes: OrderStockQuotes;
  orderDirection: InvestmentOrderDirection;
  editModeParams?: EditModeParams;
};

type Options = Omit<StockOrderMarket, 'quotes'> & {
  quotes: Pick<OrderStockQuotes, 'lastTradePrice'>;
  selectedOrderType: InvestmentOrderType;
  selectedStockOrderMethod: StockOrderMethod;
  isOddLotOrder: boolean;
  /** Takes the place of what the customer enters. */
  fixedQuantity?: number;
  /** Cash for a purchase, shares for a sale. */
  available?: number;
  entry: Pick<EnteredOrder, 'size' | 'limitPrice' | 'setLimitPrice'>;
};

const codeOf = (error: unknown) => (error ? ErrorService.getErrorCode(error) : undefined);

/** The latest value that has stood for a moment, and whether that is the present one. */
function useSettled<Value>(value: Value): [settled: Value, isSettled: boolean] {
  // The value is a new object on each render, so it is compared by its text. Fields that are
  // undefined drop out of the text and are also absent from the settled copy.
  const text = JSON.stringify(value);
  const settled = useDebouncedValue(text);
  return [JSON.parse(settled), settled === text];
}

/** What the customer has entered, and what the bank makes of it. */
export function useStockOrderMethodInput(options: Options) {
  const { info, quotes, orderDirection, editModeParams, selectedOrderType, selectedStockOrderMethod } = options;
  const isLimit = selectedOrderType === InvestmentOrderType.Limit;
  const { size, limitPrice, setLimitPrice } = options.entry;
  const { shares, typedDollars, chosenShares } = size;
  const isByAmount = selectedStockOrderMethod === StockOrderMethod.Dollars;
  const isPurchase = orderDirection === InvestmentOrderDirection.Buy;
  // An open order with a whole number of shares left stays whole even where fractions are allowed:
  // with 3 left only whole parts are entered, with 2.5 left fractions are possible.
  const hasWholeShares = !info.supportFractionalTrading || Number.isInteger(editModeParams?.unexecutedQuantity);

  const order = {
    ric: info.ric,
    orderDirection,
    orderType: selectedOrderType,
    priceLimit: isLimit ? limitPrice : undefined,
  };
  const hasPrice = !isLimit || limitPrice > 0;
  const price = order.priceLimit ?? quotes.lastTradePrice ?? undefined;
  // Rounds down to cents, so 3 shares at 33.335 are worth 100.00 and not 100.01. Without a price
  // the worth is 0.
  const worthOf = (count: Decimal.Value) =>
    Decimal.mul(count, price ?? 0)
      .toDecimalPlaces(2, Decimal.ROUND_DOWN)
      .toNumber();
  // Chosen shares take precedence over typed money: the amount shown is then derived from them,
  // and no query is needed to turn it back into shares.
  const dollars = chosenShares === undefined ? typedDollars : worthOf(chosenShares);
  const isSizedByMoney = isByAmount && chosenShares === undefined;

  const sizing = { ...order, amount: dollars };
  const [settledSizing, isSizingSettled] = useSettled(sizing);
  // Both amounts are checked because the settled one lags behind. Clearing the field stops the
  // query at once, and a first amount waits until it has settled.
  const quantity = useEstimateOrderQuantityQuery({
    variables: { input: settledSizing },
    fetchPolicy: 'no-cache',
    skip: !isSizedByMoney || !dollars || !settledSizing.amount || !hasPrice,
  });
  const isQuantityKnown = !quantity.loading && isSizingSettled;
  // No money means 0 shares without asking. Undefined means the answer is not there yet, which the
  // costing below treats as 0.
  const quantityForAmount = chosenShares ?? (dollars ? quantity.data?.estimateOrderQuantity.sharesQuantity : 0);
  const sharesQuantity = options.fixedQuantity ?? (isByAmount ? quantityForAmount : shares);

  const costing = {
    ...order,
    sharesQuantity: sharesQuantity ?? 0,
    isOddLotOrder: options.isOddLotOrder,
    orderId: editModeParams?.orderId,
  };
  const [settledCosting, isCostingSettled] = useSettled(costing);
  const isCosted = costing.sharesQuantity > 0 && settledCosting.sharesQuantity > 0 && hasPrice;
  const cost = useEstimateOrderCostQuery({
    variables: { input: settledCosting },
    fetchPolicy: 'no-cache',
    skip: !isCosted,
  });
  // While money is still being turned into shares, the cost on hand may belong to the former
  // quantity, so it does not count as known.
  const isCostKnown = !cost.loading && isCostingSettled && (!isSizedByMoney || isQuantityKnown);
  // Drops the figures as soon as the quantity is 0 or the query has failed, so an earlier cost is
  // not shown for them.
  const estimate = costing.sharesQuantity && !cost.error ? cost.data?.estimateOrderCost : undefined;

  const estimateAgain = () => Promise.all([isSizedByMoney && dollars ? quantity.refetch() : undefined, cost.refetch()]);

  // A market order is worth what the market says now, and the price on the screen moves on.
  const estimatedPrice = useRef(quotes.lastTradePrice);
  // Without a dependency list this runs after each render, and the ref lets it act once per price
  // change. The ref moves on even when nothing is costed, so an old price move does not trigger a
  // query later. A limit order is costed at its own price and is left out.
  useEffect(() => {
    if (estimatedPrice.current === quotes.lastTradePrice) return;
    estimatedPrice.current = quotes.lastTradePrice;
    // The query itself says when it fails.
    if (isCosted && !isLimit) estimateAgain().catch(() => {});
  });

  // An open order can only shrink, and has set aside what it needs.
  const ownShares = editModeParams?.unexecutedQuantity ?? (isPurchase ? undefined : options.available);
  // Only a limit purchase paid from cash depends on its price here. For sales, open orders and
  // market orders this is undefined, so a price change does not reopen a choice of 0 shares.
  const decidingPrice = isPurchase && ownShares === undefined ? order.priceLimit : undefined;

  const [askAffordable] = useEstimateOrderQuantityLazyQuery({ fetchPolicy: 'no-cache' });

  /** Enters a part of what there is, in whole lots or shares, with room for the fees. */
  async function enterShare(fraction: number) {
    if (ownShares !== undefined) {
      enter(getPartOfShares({ shares: ownShares, fraction, isWhole: hasWholeShares, lotSize: info.lotSize }));
      return;
    }
    // A part is cut to whole cents, never up: a quarter of 100.03 is 25.0075 and is sent as 25.00.
    const part = new Decimal(options.available ?? 0).times(fraction);
    // The watch has to begin before the wait, or an entry made during the query would go unnoticed
    // and be overwritten by the answer.
    const isOutdated = size.watch();
    const { data } = await askAffordable({
      variables: {
        input: { ...order, amount: part.toDecimalPlaces(2, Decimal.ROUND_DOWN).toNumber(), includesFees: true },
      },
    });
    if (data && !isOutdated()) enter(new Decimal(data.estimateOrderQuantity.sharesQuantity));
  }

  // Defined after enterShare but called only once the render is over, so it exists by then. A late
  // answer is stored with the price of the render that asked for it, not with a newer one.
  const enter = (count: Decimal) => size.choose(count.toNumber(), worthOf(count), decidingPrice);

  // A quantity error counts only while money sets the size, so it does not linger once shares are
  // entered instead.
  const [costCode, quantityCode] = [codeOf(cost.error), isSizedByMoney ? codeOf(quantity.error) : undefined];
  const { estimatedTotalCostHKLotQuantitiesOutOfRange, estimatedQuantitiesHKLotQuantitiesOutOfRange } =
    InvestmentGqlErrorCodes;

  return {
    limitPrice,
    setLimitPrice,
    shares: options.fixedQuantity ?? shares,
    setShares: size.setShares,
    dollars,
    setDollars: size.setDollars,
    sharesQuantity,
    entered: isSizedByMoney ? { money: dollars } : { shares: sharesQuantity ?? 0 },
    price,
    estimate,
    isEstimating: costing.sharesQuantity > 0 && !isCostKnown,
    /** Why the bank gives no figures. */
    estimateErrorCode: costCode ?? quantityCode,
    estimateAgain,
    enterShare,
    /** The chosen part of what there is makes no order. At another price the cash may buy one. */
    isPartTooSmall: chosenShares === 0 && size.chosenAtPrice === decidingPrice,
    totalEstimatedCostQuantitiesValidationError:
      costCode === estimatedTotalCostHKLotQuantitiesOutOfRange
        ? estimatedTotalCostHKLotQuantitiesOutOfRange
        : undefined,
    estimatedQuantitiesValidationError:
      quantityCode === estimatedQuantitiesHKLotQuantitiesOutOfRange
        ? estimatedQuantitiesHKLotQuantitiesOutOfRange
        : undefined,
  };
}
