/*
 * Defines the English and Chinese wording for the search page and its product cards, and adds the
 * keys to the app-wide text type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * An entry carries both languages under one key; components pass that key to the translation
 * function.
 */
const texts = defineTexts({
  'investments.searchStocks.title': { en: 'Find stocks and ETFs', zh: '搜尋股票及 ETF' },
  'investments.searchStocks.etfs.title': { en: 'A whole market in one buy', zh: '一次買入整個市場' },
  'investments.searchStocks.etfs.spread': { en: 'Spread your money over many companies', zh: '分散投資於多間公司' },
  'investments.searchStocks.etfs.trade': { en: 'Buy and sell like any share', zh: '買賣方式與股票一樣' },
  'investments.searchStocks.etfs.cta': { en: 'See ETFs', zh: '查看 ETF' },
  'investments.searchStocks.funds.title': { en: 'Leave it to a fund manager', zh: '交給基金經理打理' },
  'investments.searchStocks.funds.managed': { en: 'Professionals choose for you', zh: '由專業團隊代你挑選' },
  'investments.searchStocks.funds.monthly': { en: 'Start with a small amount each month', zh: '每月小額供款即可開始' },
  'investments.searchStocks.funds.cta': { en: 'See funds', zh: '查看基金' },
});

/**
 * Declaration merging derives the keys from the object above, so a new entry there is typed
 * without a second edit here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
