/*
 * Defines the English and Chinese texts for the latest price and for the Refinitiv disclaimer with
 * its drawer. Nothing is exported, so the components that use these keys import the module for its
 * effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * LatestPriceQuote fills {time}, so both languages must keep that placeholder under the same name.
 */
const texts = defineTexts({
  'investments.order.latestPrice': { en: 'Latest price', zh: '最新價' },
  'investments.order.latestPrice.updated': { en: 'Updated {time}', zh: '更新於 {time}' },
  'investments.order.latestPrice.refresh': { en: 'Refresh the price', zh: '更新價格' },
  'investments.refinitivDisclaimer.description': { en: 'Market data by Refinitiv.', zh: '市場數據由 Refinitiv 提供。' },
  'investments.refinitivDisclaimer.link': { en: 'About these prices', zh: '關於報價' },
  'investments.refinitivDisclaimer.drawer.header': { en: 'About these prices', zh: '關於報價' },
  'investments.refinitivDisclaimer.drawer.content': {
    en: 'Prices and market data come from Refinitiv. They may be delayed, and are shown for your information only. Neither Refinitiv nor Kiv Bank is responsible for errors or gaps in them. The price of your order is the one at which the market carries it out.',
    zh: '價格及市場數據由 Refinitiv 提供，可能有所延誤，僅供參考。Refinitiv 及 Kiv Bank 概不就任何錯漏負責。你的指示將按市場實際成交價執行。',
  },
});

/**
 * Adds the keys to the shared Texts type; this has no effect at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
