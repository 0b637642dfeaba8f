/*
 * Defines the English and Chinese texts of the basket lists and of the basket details, then adds
 * their type to the shared Texts interface. The object is the single source for both: the type is
 * derived from it, so a new key needs no second entry.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A name in braces is a slot that the caller fills, and it has to read the same in both languages:
 * {assetsNumber} with 12 gives "12 stocks". The keys under otherSource end in the source that the
 * link leads to, not the one that is open, so TOP_INVESTORS holds the invitation to the investors'
 * list.
 */
const texts = defineTexts({
  'investments.assetBasket.list.themes.title': { en: 'Theme baskets', zh: '主題組合' },
  'investments.assetBasket.list.themes.description': {
    en: 'One idea, several US stocks, a single order',
    zh: '一個主題、多隻美股，一次過買入',
  },
  'investments.assetBasket.list.themes.header': { en: 'Baskets by theme', zh: '按主題瀏覽' },
  'investments.assetBasket.list.topInvestors.title': { en: 'Top investors', zh: '頂尖投資者' },
  'investments.assetBasket.list.topInvestors.description': {
    en: 'What well-known investors hold, by their published positions',
    zh: '按公開持倉，看看知名投資者買了甚麼',
  },
  'investments.assetBasket.list.topInvestors.header': { en: 'Baskets by investor', zh: '按投資者瀏覽' },
  'investments.assetBasket.list.all': { en: 'All', zh: '全部' },
  'investments.assetBasket.list.change': { en: '1 day', zh: '1 日' },
  'investments.assetBasket.list.changeYear': { en: '1 year', zh: '1 年' },
  'investments.assetBasket.list.about': { en: 'About baskets', zh: '關於組合' },
  'investments.assetBasket.list.empty.title': { en: 'No baskets yet', zh: '暫無組合' },
  'investments.assetBasket.list.empty.description': {
    en: 'New baskets will show up here.',
    zh: '新組合推出後會在此顯示。',
  },
  'investments.assetBasket.list.otherSource.TOP_INVESTORS': {
    en: 'See what top investors hold',
    zh: '看看頂尖投資者的持倉',
  },
  'investments.assetBasket.list.otherSource.THEMES': { en: 'Browse baskets by theme', zh: '按主題瀏覽組合' },

  'investments.assetBasket.basketDetails.title': { en: 'Basket', zh: '組合' },
  'investments.assetBasket.basketDetails.assets.title': { en: '{assetsNumber} stocks', zh: '{assetsNumber} 隻股票' },
  'investments.assetBasket.basketDetails.lastUpdate': { en: 'Prices as of {time}', zh: '報價截至 {time}' },
  'investments.assetBasket.basketDetails.about': { en: 'About this basket', zh: '關於此組合' },
  'investments.assetBasket.basketDetails.weight': { en: '{percentage} of the basket', zh: '佔組合 {percentage}' },
  'investments.assetBasket.basketDetails.order': { en: 'Order this basket', zh: '買入此組合' },
  'investments.assetBasket.basketDetails.plans': { en: 'Your plans', zh: '你的計劃' },
  'investments.assetBasket.basketDetails.plans.all': { en: 'See all', zh: '查看全部' },
  'investments.assetBasket.basketDetails.notOrderable': {
    en: 'Not part of an order: no US price',
    zh: '不包括於買入指示：沒有美元報價',
  },
  'investments.assetBasket.basketDetails.gone.title': {
    en: 'This basket is no longer on offer',
    zh: '此組合已停止提供',
  },
  'investments.assetBasket.basketDetails.gone.description': {
    en: 'Stocks that you bought with it stay yours.',
    zh: '你透過此組合買入的股票不受影響。',
  },
});

/**
 * Declaration merging: the block exists for the type checker and leaves nothing at run time.
 * Renaming a key above therefore changes the type too, and typed uses of the old key stop
 * compiling.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
