/*
 * Turns a raw basket holding, whose fields may all be missing, into values a row can show: a name
 * in the customer's language, a currency, a numeric price and its decimal places.
 */
import { toDecimal } from '#/components/numbers/decimalText';
import { InvestmentCurrency, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { getLocalizedString } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { mapCountryToTradingCurrency, mapRicToExchangeCountryCode } from '#/domain/investments/instruments/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';

type Holding = {
  ric?: string | null;
  currency?: InvestmentCurrency | null;
  price?: string | null;
  stockNameEn?: string | null;
  stockNameZhHk?: string | null;
};

export function useAssetBasketHoldingsListItem({ ric, currency, price, stockNameEn, stockNameZhHk }: Holding) {
  const locale = useLocale();
  // Without a ric the holding is treated as a US one. The market then serves as a fallback for the
  // currency and helps choose the decimal places.
  const market = ric ? mapRicToExchangeCountryCode(ric) : InvestmentExchangeCountryCode.Us;
  // A missing price becomes 0, as does text that toDecimal gives no value for; '12.5' becomes
  // 12.5. A caller must check the raw price to tell missing from zero.
  const stockPrice = toDecimal(price ?? '0')?.toNumber() ?? 0;

  return {
    stockName: getLocalizedString(locale, { english: stockNameEn ?? '', chinese: stockNameZhHk ?? '' }),
    tradingCurrency: currency ?? mapCountryToTradingCurrency(market) ?? InvestmentCurrency.Usd,
    stockPrice,
    stockPriceDecimalPlaces: getInvestmentPriceSupportedDecimalPlaces(market, stockPrice),
  };
}
