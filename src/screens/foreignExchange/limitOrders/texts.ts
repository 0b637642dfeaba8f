/*
 * Defines the English and Chinese wording for target price orders and makes its keys known to the
 * type of all texts. Other modules import it for its side effect alone: loading it runs
 * defineTexts, after which useTranslation can be asked for these keys. A component that uses a key
 * therefore needs this import somewhere on its path.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The names in braces are filled from the values passed to t, so they must match the callers and
 * be the same in both languages: currency for the field title, rate for the live rate and the two
 * errors, amount for sell and buy, date for the expiry note. The errors below and above are not
 * interchangeable. TargetRateField picks above when the price is typed the inverse way round,
 * where a better price is a higher number.
 */
const texts = defineTexts({
  'accounts.fx.targetPrice.field': { en: 'Target price for 1 {currency}', zh: '每 1 {currency} 的目標價' },
  'accounts.fx.targetPrice.live': { en: 'Live rate: {rate}', zh: '即時匯率：{rate}' },
  'accounts.fx.targetPrice.error.below': {
    en: 'Set a price below the live rate of {rate}.',
    zh: '請設定低於即時匯率 {rate} 的價格。',
  },
  'accounts.fx.targetPrice.error.above': {
    en: 'Set a price above the live rate of {rate}.',
    zh: '請設定高於即時匯率 {rate} 的價格。',
  },
  'accounts.fx.targetPrice.expiry': { en: 'Order expiry', zh: '指示到期日' },
  'accounts.fx.targetPrice.expiry.week': { en: '1 week', zh: '1 星期' },
  'accounts.fx.targetPrice.expiry.month': { en: '1 month', zh: '1 個月' },
  'accounts.fx.targetPrice.expiry.date': { en: 'Pick a date', zh: '自選日期' },
  'accounts.fx.targetPrice.until': { en: 'Open until {date}', zh: '有效至 {date}' },
  'accounts.fx.targetPrice.review.title': { en: 'Check your order', zh: '核對指示' },
  'accounts.fx.targetPrice.hint': {
    en: 'We’ll exchange as soon as the rate reaches your target. The money isn’t set aside, so keep enough in the account.',
    zh: '匯率一到目標價，我們便會兌換。款項不會預先凍結，請確保戶口有足夠結餘。',
  },
  'accounts.fx.targetPrice.placed.title': { en: 'Order placed', zh: '已設立指示' },
  'accounts.fx.targetPrice.pair': { en: 'Currencies', zh: '貨幣' },
  'accounts.fx.targetPrice.orderType': { en: 'Order type', zh: '指示類別' },
  'accounts.fx.targetPrice.orderType.label': { en: 'Target price order', zh: '目標價指示' },
  'accounts.fx.targetPrice.amount': { en: 'Amount', zh: '金額' },
  'accounts.fx.targetPrice.price': { en: 'Target price', zh: '目標價' },
  'accounts.fx.targetPrice.sell': { en: 'Sell {amount}', zh: '賣出 {amount}' },
  'accounts.fx.targetPrice.buy': { en: 'Buy {amount}', zh: '買入 {amount}' },
  'accounts.fx.recurringOrder.detail.fields.orderExpiry': { en: 'Order expiry', zh: '指示到期日' },
  'accounts.fx.targetPrice.list.title': { en: 'Target price orders', zh: '目標價指示' },
  'accounts.fx.targetPrice.list.open': { en: 'Open', zh: '生效中' },
  'accounts.fx.targetPrice.list.past': { en: 'Past', zh: '過往指示' },
  'accounts.fx.targetPrice.list.new': { en: 'Set a target price', zh: '設定目標價' },
  'accounts.fx.targetPrice.list.empty.title': { en: 'No orders yet', zh: '暫時未有指示' },
  'accounts.fx.targetPrice.list.empty.description': {
    en: 'Name your price, and we’ll exchange when the rate gets there.',
    zh: '定好心水價，匯率一到我們便為你兌換。',
  },
  'accounts.fx.targetPrice.detail.title': { en: '{from} to {to}', zh: '{from} 兌 {to}' },
  'accounts.fx.targetPrice.detail.viewExchange': { en: 'View exchange', zh: '查看兌換' },
  'accounts.fx.targetPrice.cancelOrder': { en: 'Cancel order', zh: '取消指示' },
  'accounts.fx.targetPrice.cancelOrder.title': { en: 'Cancel this order?', zh: '取消此指示？' },
  'accounts.fx.targetPrice.cancelOrder.received.title': { en: 'Cancellation received', zh: '已收到取消要求' },
  'accounts.fx.targetPrice.cancelOrder.received.description': {
    en: 'We won’t exchange any money for this order.',
    zh: '我們不會再按此指示兌換。',
  },
  'accounts.fx.targetPrice.cancelOrder.error.title': { en: 'We couldn’t confirm the cancellation', zh: '未能確認取消' },
  'accounts.fx.targetPrice.cancelOrder.error.description': {
    en: 'The order may have been executed already. Check its status, and try again if it’s still open.',
    zh: '指示可能已經執行。請查看最新狀態，如仍然生效，請再試一次。',
  },
});

/**
 * Adds to the existing module and does not replace it. This works because the import at the top
 * makes this a module; otherwise the block would declare a new one.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the keys come from TextsOf. It has to be an interface, since
  // TypeScript merges interfaces of the same name but not type aliases.
  interface Texts extends TextsOf<typeof texts> {}
}
