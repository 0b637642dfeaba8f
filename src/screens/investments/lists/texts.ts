/*
 * Defines the English and Chinese texts of the stock lists and adds their keys to the app's text
 * type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The list header builds the two stat keys from the option's value, so the endings have to match
 * those values. With the percentage shown, the switch reads "Change in %. Show Change in price
 * instead".
 */
const texts = defineTexts({
  'investments.portfolio.stockHoldings.viewAll': { en: 'See all', zh: '查看全部' },
  'investments.stockList.name': { en: 'Name', zh: '名稱' },
  'investments.stockList.stat.PERCENTAGE_CHANGE': { en: 'Change in %', zh: '升跌幅（%）' },
  'investments.stockList.stat.NET_CHANGE': { en: 'Change in price', zh: '升跌價' },
  'investments.stockList.stat.switch': {
    en: '{shown}. Show {other} instead',
    zh: '{shown}，改為顯示{other}',
  },
  'investments.stockList.empty.title': { en: 'Nothing to show here yet', zh: '暫時沒有可顯示的項目' },
  'investments.stockList.empty.description': {
    en: 'Try another filter or the other market.',
    zh: '請嘗試更改篩選條件，或查看另一個市場。',
  },
  'investments.stockList.actions': { en: 'Buy or sell {stock}', zh: '買賣 {stock}' },
  'investments.stockList.actions.buy': { en: 'Buy', zh: '買入' },
  'investments.stockList.actions.sell': { en: 'Sell', zh: '賣出' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
