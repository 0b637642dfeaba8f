/*
 * Picks the figures for the price ranges of the day and of 52 weeks out of a quote. The four
 * prices pass through as they are, null or undefined included, while the change comes as text and
 * ends up as a number or null.
 */
import { toDecimal } from '#/components/numbers/decimalText';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';

type Price = number | null | undefined;

type Quote = {
  highPrice52Weeks?: Price;
  lowPrice52Weeks?: Price;
  todayHighPrice?: Price;
  todayLowPrice?: Price;
  previousSessionNetChange?: string | null;
};

export const usePriceRange = (quote: Quote | null | undefined, exchangeCountryCode: InvestmentExchangeCountryCode) => ({
  highPrice52Weeks: quote?.highPrice52Weeks,
  lowPrice52Weeks: quote?.lowPrice52Weeks,
  todayHighPrice: quote?.todayHighPrice,
  todayLowPrice: quote?.todayLowPrice,
  // An empty text is no change that is known, where JavaScript would read 0.
  delta: toDecimal(quote?.previousSessionNetChange)?.toNumber() ?? null,
  exchangeCountryCode,
});
