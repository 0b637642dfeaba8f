import { Decimal } from 'decimal.js';
import {
  type InvestmentCurrency,
  InvestmentEtfType,
  InvestmentExchangeCountryCode,
  InvestmentOrderDirection,
  InvestmentOrderModificationChangeType,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';
import {
  AGGRESSIVE_HK_SPREAD_INTERVAL,
  DEFAULT_TRADING_SHARE_AMOUNT_INPUT_INTERVAL,
  HK_SHARE_PRICE_DECIMAL_PLACES,
  LIMIT_PRICE_INTERVAL,
  MAXIMUM_HK_SPREAD_INTERVAL,
  NON_FRACTIONAL_SHARE_AMOUNT_DECIMAL_PLACES,
  US_FRACTIONAL_SHARES_AMOUNT_DECIMAL_PLACES,
  US_FRACTIONAL_SHARES_TOTAL_DOLLAR_INPUT_INTERVAL,
  US_FRACTIONAL_TRADING_SHARE_AMOUNT_INPUT_INTERVAL,
  US_PENNY_STOCK_LIMIT_PRICE_INTERVAL,
  US_REGULAR_STOCK_PRICE_LOWER_LIMIT,
} from '#/domain/investments/orders/tradingConstants';
import type { SpreadTablesQuery } from './spreadTables.generated';

export type SpreadTables = Pick<
  SpreadTablesQuery['spreadTables'],
  'hkOrdinaryStock' | 'hkEtf' | 'hkFixedIncomeCurrencyEtf'
>;
type SpreadBand = Pick<SpreadTables['hkEtf'][number], 'from' | 'to' | 'interval' | 'previousInterval'>;

type EtfData = { etfType?: InvestmentEtfType | null } | null | undefined;

type PriceOnGrid = { price: number; etfData?: EtfData; spreadTables?: SpreadTables | null };

/** What the plus control adds and the minus control takes away. */
type IntervalPair = { intervalIncrement: number; intervalDecrement: number };

const evenPair = (interval: number): IntervalPair => ({ intervalIncrement: interval, intervalDecrement: interval });

const isWithin = ({ from, to }: SpreadBand, price: number) => from <= price && price < to;

function getHKSpreadData({ price, etfData, spreadTables }: PriceOnGrid): SpreadBand | undefined {
  const etfTable =
    etfData?.etfType === InvestmentEtfType.FixedIncomeAndCurrencyEtf
      ? spreadTables?.hkFixedIncomeCurrencyEtf
      : spreadTables?.hkEtf;
  const bands = (etfData ? etfTable : spreadTables?.hkOrdinaryStock) ?? [];
  const [first, last] = [bands[0], bands.at(-1)];
  if (!first || !last) return undefined;
  if (price <= first.from) return first;
  return price >= last.to ? last : bands.find((band) => isWithin(band, price));
}

type Multiple = { value: number; multiple: number };

const remainderOf = ({ value, multiple }: Multiple) => new Decimal(value).mod(multiple);
const isMultipleOfInterval = (pair: Multiple) => remainderOf(pair).isZero();
const getIntervalToRoundUp = (pair: Multiple) => new Decimal(pair.multiple).minus(remainderOf(pair)).toNumber();

const getUSSpreadInterval = (price: number) =>
  evenPair(price < US_REGULAR_STOCK_PRICE_LOWER_LIMIT ? US_PENNY_STOCK_LIMIT_PRICE_INTERVAL : LIMIT_PRICE_INTERVAL);

/** One press moves a price to the next one on the market's grid. */
export function getLimitPriceSpreadInterval({
  exchangeCountryCode,
  ...priceOnGrid
}: PriceOnGrid & { exchangeCountryCode?: InvestmentExchangeCountryCode | null }): IntervalPair {
  const { price } = priceOnGrid;
  if (exchangeCountryCode === InvestmentExchangeCountryCode.Us) return getUSSpreadInterval(price);

  const band = getHKSpreadData(priceOnGrid);
  if (!band) return evenPair(0);
  const { interval } = band;
  const stepDown = price === band.from ? band.previousInterval : interval;
  if (isMultipleOfInterval({ value: price, multiple: interval })) {
    return { intervalIncrement: interval, intervalDecrement: stepDown };
  }
  return {
    intervalIncrement: getIntervalToRoundUp({ value: price, multiple: interval }),
    intervalDecrement: remainderOf({ value: price, multiple: stepDown }).toNumber(),
  };
}

/** The price that a limit between two steps should have. Nothing when it stands on one, or no steps are known. */
export function getNearestPrice({
  exchangeCountryCode,
  ...priceOnGrid
}: PriceOnGrid & { exchangeCountryCode?: InvestmentExchangeCountryCode | null }): number | undefined {
  const { price } = priceOnGrid;
  if (exchangeCountryCode === InvestmentExchangeCountryCode.Us) {
    const nearest = new Decimal(price).toNearest(getUSSpreadInterval(price).intervalIncrement).toNumber();
    return nearest === price ? undefined : nearest;
  }
  const distance = getIntervalToRound(priceOnGrid);
  return distance ? new Decimal(price).plus(distance).toNumber() : undefined;
}

/** How far the nearest price on the Hong Kong grid lies; halfway, the lower one is the nearest. */
export function getIntervalToRound(priceOnGrid: PriceOnGrid): number | undefined {
  const band = getHKSpreadData(priceOnGrid);
  if (!band) return undefined;
  const pair = { value: priceOnGrid.price, multiple: band.interval };
  const [up, down] = [getIntervalToRoundUp(pair), remainderOf(pair).toNumber()];
  return up < down ? up : 0 - down;
}

/** Steps from one price to another, 24 at the most. A target between two steps is never reached. */
function countIntervals({ price: start, ...grid }: PriceOnGrid, target: number): number {
  let price = start;
  let band: SpreadBand | undefined;
  for (let count = 0; count < MAXIMUM_HK_SPREAD_INTERVAL; count++) {
    if (price === target) return count;
    if (!band || !isWithin(band, price)) band = getHKSpreadData({ ...grid, price });
    if (!band) return count;
    const isStepIntoLowerBand = target < price && price === band.from;
    const step = isStepIntoLowerBand ? band.previousInterval : band.interval;
    price = new Decimal(price)
      .plus(target > price ? step : -step)
      .toDecimalPlaces(HK_SHARE_PRICE_DECIMAL_PLACES)
      .toNumber();
  }
  return MAXIMUM_HK_SPREAD_INTERVAL;
}

/** Steps from a reference price to a limit: negative for a limit below it. */
export function getSignedIntervals({ price: reference, ...grid }: PriceOnGrid, limit: number): number {
  const count = countIntervals({ ...grid, price: reference }, limit);
  return limit < reference ? 0 - count : count;
}

export const getStockOrderShareInterval = ({
  supportFractionalTrading,
}: {
  supportFractionalTrading: boolean;
}): IntervalPair =>
  evenPair(
    supportFractionalTrading
      ? US_FRACTIONAL_TRADING_SHARE_AMOUNT_INPUT_INTERVAL
      : DEFAULT_TRADING_SHARE_AMOUNT_INPUT_INTERVAL,
  );

/** Ten dollars, or the price of one share where shares cannot be split. */
export const getTotalDollarAmountInterval = ({
  supportFractionalTrading,
  price,
}: {
  supportFractionalTrading: boolean;
  price?: number | null;
}): IntervalPair => evenPair((!supportFractionalTrading && price) || US_FRACTIONAL_SHARES_TOTAL_DOLLAR_INPUT_INTERVAL);

/** One press always lands on whole lots. */
export function getRoundLotsShareInterval(
  quantity: number | null | undefined,
  lotSize: number | null | undefined,
): IntervalPair {
  if (!lotSize) return evenPair(DEFAULT_TRADING_SHARE_AMOUNT_INPUT_INTERVAL);
  const remainder = remainderOf({ value: quantity ?? 0, multiple: lotSize });
  return {
    intervalIncrement: new Decimal(lotSize).minus(remainder).toNumber(),
    intervalDecrement: remainder.isZero() ? lotSize : remainder.toNumber(),
  };
}

type PartOfShares = { shares: number; fraction: number; isWhole: boolean; lotSize?: number | null };

/** Whole lots, whole shares or the smallest fractions that fit in. */
export function getPartOfShares({ shares, fraction, isWhole, lotSize }: PartOfShares): Decimal {
  const part = new Decimal(shares).times(fraction);
  if (lotSize) return part.div(lotSize).floor().times(lotSize);
  const places = isWhole ? NON_FRACTIONAL_SHARE_AMOUNT_DECIMAL_PLACES : US_FRACTIONAL_SHARES_AMOUNT_DECIMAL_PLACES;
  return part.toDecimalPlaces(places, Decimal.ROUND_DOWN);
}

/** A buyer who offers much more than is asked, or a seller who asks much less than is offered. */
export const getHasReachedAggressiveSpreadPrice = ({
  askPriceIntervals,
  bidPriceIntervals,
  orderDirection,
}: {
  askPriceIntervals: number;
  bidPriceIntervals: number;
  orderDirection: InvestmentOrderDirection;
}): boolean =>
  orderDirection === InvestmentOrderDirection.Buy
    ? askPriceIntervals >= AGGRESSIVE_HK_SPREAD_INTERVAL
    : bidPriceIntervals <= -AGGRESSIVE_HK_SPREAD_INTERVAL;

/** A limit that the exchange does not take, because it lies too far from the market. */
export const getHasReachedMaxSpreadPrice = ({
  priceIntervals,
  orderDirection,
}: {
  priceIntervals: number;
  orderDirection: InvestmentOrderDirection;
}): boolean =>
  orderDirection === InvestmentOrderDirection.Buy
    ? priceIntervals <= -MAXIMUM_HK_SPREAD_INTERVAL
    : priceIntervals >= MAXIMUM_HK_SPREAD_INTERVAL;

/** What a change of an open order tells the bank; a change of 0 is none. */
export function getOrderChangeItemsInput({
  price,
  sharesQuantity,
  currency,
}: {
  price?: number | null;
  /** The difference: -200 takes 200 shares off the order. */
  sharesQuantity?: number | null;
  currency: InvestmentCurrency;
}) {
  const { PriceLimit, QuantityDelta } = InvestmentOrderModificationChangeType;
  return [
    price && { changeType: PriceLimit, changeValue: `${new Decimal(price).toFixed()} ${currency}` },
    sharesQuantity && { changeType: QuantityDelta, changeValue: new Decimal(sharesQuantity).toFixed() },
  ].filter((item) => typeof item === 'object' && item !== null);
}

export const getAvailableOrderTypes = ({
  isEditMode,
  availableOrderTypes,
}: {
  isEditMode: boolean;
  availableOrderTypes?: readonly InvestmentOrderType[] | null;
}): readonly InvestmentOrderType[] =>
  isEditMode || !availableOrderTypes ? [InvestmentOrderType.Limit] : availableOrderTypes;
