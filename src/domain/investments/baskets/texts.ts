/*
 * Defines the English and Chinese wording for baskets: the lists by theme and by investor, the
 * details page, the order form with its split over stocks, the confirmation and the success
 * screens. The call to `defineTexts` runs when the module loads, which is why the hooks that need
 * these texts import it without taking a name from it. The module declaration at the end adds the
 * same keys to the shared `Texts` type. Titles and descriptions of a single template are not
 * looked up by a key from this table but by one built in `useAssetBasketTemplateTranslations`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A placeholder must have the same name in both languages, because a caller passes one set of
 * values whichever language is shown. Its position may differ: the number comes last in "Stocks:
 * {assetsNumber}" and first in the Chinese text. Values go in fully formatted, since the texts
 * carry no percent or currency sign of their own: "5%" makes "5% left", while a bare 5 would make
 * "5 left". Where an order can run once or monthly, the success titles come in pairs, and the key
 * with `.oneTime` at its end is the one for a single purchase.
 */
const texts = defineTexts({
  'investments.assetBasket.order.basketName.themeLabel': { en: '{themeName} basket', zh: '「{themeName}」組合' },
  'investments.assetBasket.list.themes.title': { en: 'Theme baskets', zh: '主題組合' },
  'investments.assetBasket.list.themes.description': {
    en: 'One idea, several US stocks, in one go',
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
  'investments.assetBasket.basketDetails.assets.title': { en: 'Stocks: {assetsNumber}', zh: '{assetsNumber} 隻股票' },
  'investments.assetBasket.basketDetails.lastUpdate': { en: 'Prices as of {time}', zh: '報價截至 {time}' },
  'investments.assetBasket.basketDetails.about': { en: 'About this basket', zh: '關於此組合' },
  'investments.assetBasket.basketDetails.weight': { en: '{percentage} of the basket', zh: '佔組合 {percentage}' },
  'investments.assetBasket.basketDetails.order': { en: 'Order this basket', zh: '買入此組合' },
  'investments.assetBasket.basketDetails.plans': { en: 'Your orders', zh: '你的買入指示' },
  'investments.assetBasket.basketDetails.plans.all': { en: 'See all', zh: '查看全部' },
  'investments.assetBasket.basketDetails.notOrderable': {
    en: 'Not part of an order: no US price',
    zh: '不會買入：沒有美元報價',
  },
  'investments.assetBasket.basketDetails.gone.title': {
    en: 'This basket is no longer on offer',
    zh: '此組合已停止提供',
  },
  'investments.assetBasket.basketDetails.gone.description': {
    en: 'Stocks that you bought with it stay yours.',
    zh: '你透過此組合買入的股票不受影響。',
  },
  'investments.assetBasket.order.title': { en: 'Order basket', zh: '買入組合' },
  'investments.assetBasket.order.title.edit': { en: 'Change basket order', zh: '更改組合買入指示' },
  'investments.assetBasket.order.availableCash': { en: 'Available cash: {amount}', zh: '可用現金：{amount}' },
  'investments.assetBasket.order.amount.placeholder': { en: 'Total in {currency}', zh: '總金額（{currency}）' },
  'investments.assetBasket.order.amount.minimum': {
    en: 'From {amount}, {each} for each stock',
    zh: '最低 {amount}，每隻股票 {each}',
  },
  'investments.assetBasket.order.amount.tooLittleCash': {
    en: 'You have {amount} to invest',
    zh: '你可用作投資的現金為 {amount}',
  },

  'investments.assetBasket.order.allocation.stock': { en: 'Stock', zh: '股票' },
  'investments.assetBasket.order.allocation.share': { en: 'Share of your order', zh: '佔指示比例' },
  'investments.assetBasket.order.allocation.line': {
    en: '{amount}, about {shares} shares',
    zh: '{amount}，約 {shares} 股',
  },
  'investments.assetBasket.order.allocation.tooLittle': { en: 'Needs at least {amount}', zh: '最少須為 {amount}' },
  'investments.assetBasket.order.allocation.remove': { en: 'Leave out {stock}', zh: '不買入 {stock}' },
  'investments.assetBasket.order.allocation.asInBasket': { en: 'Split as in the basket', zh: '按組合比例分配' },
  'investments.assetBasket.order.allocation.reset': { en: 'Start over with all stocks', zh: '復原所有股票' },
  'investments.assetBasket.order.allocationSummary.label': { en: 'Shared out', zh: '已分配' },
  'investments.assetBasket.order.allocationSummary.over': { en: '{percentage} too much', zh: '超出 {percentage}' },
  'investments.assetBasket.order.allocationSummary.under': { en: '{percentage} left', zh: '尚餘 {percentage}' },
  'investments.assetBasket.order.allocationSummary.equalSplit': { en: 'Split equally', zh: '平均分配' },

  'investments.assetBasket.order.recurring.title': { en: 'Buy every month', zh: '每月定期買入' },
  'investments.assetBasket.order.recurring.description': {
    en: 'The same order on the days you choose',
    zh: '於你選定的日子重複買入',
  },
  'investments.assetBasket.order.frequency.label': { en: 'When', zh: '買入日子' },
  'investments.assetBasket.order.frequency.monthly': { en: 'Monthly on the {days}', zh: '每月 {days}' },
  'investments.assetBasket.order.frequency.oneTime': { en: 'Once', zh: '一次' },
  'investments.assetBasket.order.frequency.oneTimeOn': { en: 'Once, on {date}', zh: '一次，於 {date}' },

  'investments.assetBasket.order.review': { en: 'Review order', zh: '核對指示' },
  'investments.assetBasket.order.confirm.title': { en: 'Check your order', zh: '核對指示' },
  'investments.assetBasket.order.confirm.note': {
    en: 'Each stock is bought at its market price on the day. Prices can change until then, so the number of shares is an estimate.',
    zh: '每隻股票均按當日市價買入，屆時價格或有變動，股數只屬估算。',
  },
  'investments.assetBasket.order.noChanges.title': { en: 'Nothing has changed', zh: '未有更改' },
  'investments.assetBasket.order.noChanges.description': {
    en: 'Your order goes on as it is.',
    zh: '你的指示會如常進行。',
  },

  'investments.assetBasket.order.success.title': { en: 'Your basket plan is set', zh: '組合計劃已設定' },
  'investments.assetBasket.order.success.title.oneTime': {
    en: 'Your basket order is placed',
    zh: '組合買入指示已發出',
  },
  'investments.assetBasket.editOrder.success.title': { en: 'Your basket plan is changed', zh: '組合計劃已更改' },
  'investments.assetBasket.editOrder.success.title.oneTime': {
    en: 'Your basket order is changed',
    zh: '組合買入指示已更改',
  },
});

/**
 * The import at the top makes this file a module, so the block extends the existing `defineTexts`
 * module instead of declaring a new one. The path has to name that same module, or the keys would
 * end up in an unrelated type.
 */
declare module '#/core/texts/defineTexts' {
  // Interfaces of the same name merge, so each text file can add its own keys without a central
  // list. The body stays empty because everything comes from the type of `texts`: a key added
  // above is included here without further work.
  interface Texts extends TextsOf<typeof texts> {}
}
