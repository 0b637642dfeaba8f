/*
 * Builds a price formatter for one new issue. The exchange comes from the RIC, but the decimals
 * are worked out anew for each price, since a US price with more digits may need more places.
 */
import { formatCurrency } from '#/components/numbers/money';
import { mapRicToExchangeCountryCode } from '../instruments/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '../instruments/priceDecimalPlaces';

/** Prices of new shares, with as many decimals as their exchange quotes. */
export function getIssuePriceFormatter({ ric, currency }: { ric: string; currency: string }) {
  const getDecimalPlaces = (price: number) =>
    getInvestmentPriceSupportedDecimalPlaces(mapRicToExchangeCountryCode(ric), price);
  return {
    getDecimalPlaces,
    formatIssuePrice: (price: number) => formatCurrency(price, currency, undefined, getDecimalPlaces(price)),
  };
}
