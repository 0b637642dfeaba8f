import { formatCurrency } from '#/components/numbers/money';
import type { InvestmentCurrency } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { mapTradingCurrencyToCountry } from '#/domain/investments/instruments/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';

type Names = { stockNameEn?: string | null; stockNameZhHk?: string | null };

/** A row's name in the app's language. A stock without a Chinese one leaves the line empty. */
export function useListedStockName() {
  const isChinese = useLocale() === SupportedLanguages.ZhHant;
  return ({ stockNameEn, stockNameZhHk }: Names): string => (isChinese ? stockNameZhHk : stockNameEn) ?? '';
}

/** As finely as the stock's market quotes it. */
export const formatListedPrice = (price: number, currency: InvestmentCurrency): string =>
  formatCurrency(
    price,
    currency,
    undefined,
    getInvestmentPriceSupportedDecimalPlaces(mapTradingCurrencyToCountry(currency), price),
  );
