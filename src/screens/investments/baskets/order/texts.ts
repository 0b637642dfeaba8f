/*
 * Holds the English and Chinese wording of the basket order flow, from the amount and the shares
 * to the confirmation and the success title. The module exports nothing: `defineTexts` runs when
 * the module is loaded, so importing it for its effect is enough. The declaration at the end adds
 * the same keys to the app-wide text type, which ties the wording and its typing to one object.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller, so both languages must use the same ones, and
 * renaming one means changing each call that passes it. In `amount.tooLittleCash`, for example,
 * `{amount}` is the cash available and not the price of the order. The success titles come in
 * pairs: the screen builds the second key by adding `.oneTime` to the first, so a search for the
 * full key does not find that use.
 */
const texts = defineTexts({
  'investments.assetBasket.order.title': { en: 'Order basket', zh: '買入組合' },
  'investments.assetBasket.order.title.edit': { en: 'Change basket plan', zh: '更改組合計劃' },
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
  'investments.assetBasket.order.allocation.reset': { en: 'Start over with all stocks', zh: '還原所有股票' },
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
  'investments.assetBasket.order.frequency.oneTime': {
    en: 'Once, on the next trading day',
    zh: '一次，於下一個交易日',
  },
  'investments.assetBasket.order.frequency.oneTimeOn': { en: 'Once, on {date}', zh: '一次，於 {date}' },

  'investments.assetBasket.order.review': { en: 'Review order', zh: '核對指示' },
  'investments.assetBasket.order.confirm.title': { en: 'Check your order', zh: '核對指示' },
  'investments.assetBasket.order.confirm.note': {
    en: 'Each stock is bought at its market price on the day. Prices can change until then, so the number of shares is an estimate.',
    zh: '每隻股票均按當日市價買入，屆時價格或有變動，股數只屬估算。',
  },
  'investments.assetBasket.order.noChanges.title': { en: 'Nothing has changed', zh: '未有更改' },
  'investments.assetBasket.order.noChanges.description': {
    en: 'Your plan goes on as it is.',
    zh: '你的計劃會如常進行。',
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
 * module and does not replace its types.
 */
declare module '#/core/texts/defineTexts' {
  // Interfaces of the same name merge, so the keys join those that other modules declare. As the
  // type is derived from `texts`, a key added above needs no second entry here.
  interface Texts extends TextsOf<typeof texts> {}
}
