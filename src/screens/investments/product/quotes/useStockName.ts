import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';

type Names = { stockNameEn: string; stockNameZhHk?: string | null };

/** In the app's language, and in English for a company without a Chinese name. */
export function useStockName(stock: Names | null | undefined): string {
  const locale = useLocale();
  return stock ? getLocalized(locale, { english: stock.stockNameEn, chinese: stock.stockNameZhHk }) : '';
}
