/*
 * Decides with how many decimals a price is shown, from its exchange, its size and whether it is a
 * stock. `getInvestmentPriceSupportedDecimalPlaces` is the entry point and hands over to the other
 * two. All three carry the `'worklet'` directive because a worklet on the UI thread can directly
 * call only functions that are worklets too.
 */
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import {
  DEFAULT_SHARE_PRICE_DECIMAL_PLACES,
  HK_SHARE_PRICE_DECIMAL_PLACES,
  US_BASE_SHARE_PRICE_DECIMAL_PLACES,
  US_EXTENDED_SHARE_PRICE_DECIMAL_PLACES,
  US_REGULAR_STOCK_PRICE_LOWER_LIMIT,
} from '../orders/tradingConstants';

export function getUSStockPriceSupportedDecimalPlaces(price: number): number {
  'worklet';
  // Very small numbers are written as "1.5e-7".
  const [digits = '', exponent = '0'] = String(price).split('e');
  // "1.5e-7" has one digit after the point and exponent -7, so 1 + 7 = 8 places; "12.5" simply has
  // 1.
  const decimalPlaces = (digits.split('.')[1] ?? '').length - Number(exponent);
  return decimalPlaces > US_BASE_SHARE_PRICE_DECIMAL_PLACES
    ? US_EXTENDED_SHARE_PRICE_DECIMAL_PLACES
    : US_BASE_SHARE_PRICE_DECIMAL_PLACES;
}

export function getNonStockPriceSupportedDecimalPlaces(price: number): number {
  'worklet';
  // The limit itself already gets the default number of places.
  return price < US_REGULAR_STOCK_PRICE_LOWER_LIMIT
    ? US_BASE_SHARE_PRICE_DECIMAL_PLACES
    : DEFAULT_SHARE_PRICE_DECIMAL_PLACES;
}

export function getInvestmentPriceSupportedDecimalPlaces(
  exchangeCountryCode: InvestmentExchangeCountryCode | null | undefined,
  price: number,
  isStock = true,
): number {
  'worklet';
  // Comes first because the exchange plays no part for anything but stocks.
  if (!isStock) return getNonStockPriceSupportedDecimalPlaces(price);
  if (exchangeCountryCode === InvestmentExchangeCountryCode.Hk) return HK_SHARE_PRICE_DECIMAL_PLACES;
  return getUSStockPriceSupportedDecimalPlaces(price);
}
