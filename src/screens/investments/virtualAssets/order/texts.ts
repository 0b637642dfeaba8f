/*
 * Supplies the English and Chinese wording of the forms that buy, sell or change a monthly plan.
 * Hooks look an entry up by its key and pass values for the names in braces, so a renamed key or
 * placeholder has to change at its callers too. The table's type also goes into the shared text
 * declarations. Several hooks import this module without a binding, which runs it for its effect.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Values are matched by name, since the two languages put them at different places in a sentence.
 * Some entries already carry part of the value: the limit price error has its own percent sign, so
 * the caller passes 20 rather than 0.2 and gets "Stay within 20% of the market price".
 */
const texts = defineTexts({
  'investments.va.buy.title': { en: 'Buy {symbol}', zh: '買入 {symbol}' },
  'investments.va.sell.title': { en: 'Sell {symbol}', zh: '賣出 {symbol}' },
  'investments.va.edit.title': { en: 'Change {symbol} plan', zh: '更改 {symbol} 月供計劃' },

  'investments.va.order.orderMethod.dollars': { en: 'US dollars', zh: '美元' },
  'investments.va.order.orderType.label': { en: 'Order type', zh: '指示類別' },
  'investments.va.order.orderType.market': { en: 'Market', zh: '市價' },
  'investments.va.order.orderType.limit': { en: 'Limit', zh: '限價' },
  'investments.va.order.orderType.market.hint': {
    en: 'Filled at once, at the best price there is. It can differ a little from the price shown.',
    zh: '即時按市場最佳價格成交，成交價或與顯示價格略有出入。',
  },
  'investments.va.order.orderType.limit.hint': {
    en: 'Filled only when the market reaches your price. You can cancel it until then.',
    zh: '市價到達你的限價時才會成交，成交前可隨時取消。',
  },
  'investments.va.order.price': { en: 'Market price', zh: '市價' },
  'investments.va.order.buyingPower': { en: 'Available cash', zh: '可用現金' },
  'investments.va.order.holding': { en: 'You can sell', zh: '可賣出' },
  'investments.va.order.amount.placeholder': { en: 'Amount in {denomination}', zh: '{denomination} 金額' },
  'investments.va.order.quantity.placeholder': { en: 'Quantity of {denomination}', zh: '{denomination} 數量' },
  'investments.va.order.limitPrice.placeholder': { en: 'Limit price in USD', zh: '限價（美元）' },
  'investments.va.order.estimate': { en: 'About {estimate}', zh: '約 {estimate}' },
  'investments.va.order.estimate.none': { en: 'No estimate without a price', zh: '暫無價格，未能估算' },
  'investments.va.order.minimum': { en: 'From {amount}', zh: '最低 {amount}' },
  'investments.va.order.review': { en: 'Review order', zh: '核對指示' },
  'investments.va.order.sellAll': { en: 'Sell all', zh: '全部賣出' },

  'investments.va.buy.recurringOrder.toggle.title': { en: 'Buy every month', zh: '每月定期買入' },
  'investments.va.buy.recurringOrder.toggle.description': {
    en: 'The same amount on the days you choose',
    zh: '於你選定的日子買入固定金額',
  },
  'investments.va.buy.recurringOrder.frequency.label': { en: 'When', zh: '買入日子' },
  'investments.va.buy.recurringOrder.frequency.value': { en: 'Monthly on the {days}', zh: '每月 {days}' },

  'investments.va.buy.limitOrderInput.error.exceedLimit': {
    en: 'Stay within {threshold}% of the market price',
    zh: '限價須在市價上下 {threshold}% 之內',
  },
  'investments.va.buy.input.error.range': {
    en: 'Enter between {min} and {max} {denomination}',
    zh: '請輸入 {min} 至 {max} {denomination}',
  },
  'investments.va.buy.input.error.maximum': {
    en: 'Enter up to {max} {denomination}',
    zh: '請輸入不多於 {max} {denomination}',
  },
  'investments.va.buy.input.error.insufficientCash': {
    en: 'You have {amount} to invest, and fees come on top. Add money or buy less.',
    zh: '你有 {amount} 可用作投資，費用須另計。請先存入款項或減少買入。',
  },
  'investments.va.sell.input.error.invalidAmount': {
    en: 'This order is too small or too large',
    zh: '賣出數量過少或過多',
  },
  'investments.va.sell.input.error.insufficientBalance': {
    en: 'You don’t have that much {asset}',
    zh: '你持有的 {asset} 不足',
  },
});

declare module '#/core/texts/defineTexts' {
  // Declaration merging adds the type derived from the table to the shared interface. Because it
  // comes from `typeof texts`, an entry added above needs no second declaration here.
  interface Texts extends TextsOf<typeof texts> {}
}
