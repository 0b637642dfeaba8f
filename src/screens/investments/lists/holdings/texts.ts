/*
 * Defines the English and Chinese texts for the holdings, which files import for the side effect
 * before they look up a key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces must match the values that callers pass, such as `quantity` and `unit` for the
 * shares.
 */
const texts = defineTexts({
  'investments.stockHoldings.title': { en: 'Your stocks and ETFs', zh: '你的股票及 ETF' },
  'investments.stockHoldings.sortBy': { en: 'Sort by', zh: '排序' },
  'investments.stockHoldings.sortBy.topGainers': { en: 'Top gainers', zh: '升幅最大' },
  'investments.stockHoldings.sortBy.topLosers': { en: 'Top losers', zh: '跌幅最大' },
  'investments.stockHoldings.sortBy.topMarketValue': { en: 'Highest value', zh: '市值最高' },
  'investments.stockHoldings.sortBy.topSectors': { en: 'By sector', zh: '按行業' },
  'investments.stockHoldings.sortBy.topMarkets': { en: 'By market', zh: '按市場' },
  'investments.stockHoldings.etfs': { en: 'ETFs', zh: 'ETF' },
  'investments.stockHoldings.shares': { en: '{quantity} {unit}', zh: '{quantity} {unit}' },
  'investments.portfolio.stockHoldings.noHoldingStockYet': {
    en: 'Stocks and ETFs that you buy will appear here.',
    zh: '你買入的股票及 ETF 會在此顯示。',
  },
});

/**
 * Adds these keys to the shared interface for type checking; it does nothing at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
