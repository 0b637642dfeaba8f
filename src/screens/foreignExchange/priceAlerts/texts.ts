/*
 * Defines the English and Chinese texts of the price alert pages. Nothing is exported: pages
 * import this module for its effect, which runs defineTexts, and the declaration at the end makes
 * the keys known to the type checker. Both halves are needed, since the types alone put no text on
 * the screen.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Several keys are put together at run time from enum values, such as type.${kind},
 * direction.${key} and expiry.${key}, so their last parts must match those values letter for
 * letter. A new kind of alert needs both a name and a description here. Names in braces, such as
 * {currency} and {max}, are filled in by the caller and must be the same in both languages. The
 * figure in limit.title is plain text and has to change together with MAX_ALERTS in
 * usePriceAlerts. NEVER reads as "Repeatedly" because the value says when the alert expires, and
 * the label how often it tells the customer.
 */
const texts = defineTexts({
  'accounts.fx.priceAlert.title': { en: 'Price alerts', zh: '匯率提示' },
  'accounts.fx.priceAlert.intro': {
    en: 'We watch the rate, and tell you when it gets where you want it.',
    zh: '我們為你留意匯率，到價即時通知你。',
  },
  'accounts.fx.priceAlert.new': { en: 'New alert', zh: '新增提示' },
  'accounts.fx.priceAlert.triggers': { en: 'Your alerts', zh: '你的提示' },
  'accounts.fx.priceAlert.triggers.empty': { en: 'No alerts yet', zh: '暫無提示' },
  'accounts.fx.priceAlert.triggers.remove': { en: 'Remove ({count})', zh: '移除（{count}）' },
  'accounts.fx.priceAlert.triggers.error.title': { en: 'Some alerts may still be there', zh: '部分提示可能未被移除' },
  'accounts.fx.priceAlert.triggers.error.description': {
    en: 'Check the list, and try again.',
    zh: '請查看列表後再試一次。',
  },
  'accounts.fx.priceAlert.limit.title': { en: 'You’ve reached 10 alerts', zh: '已達 10 個提示的上限' },
  'accounts.fx.priceAlert.limit.description': {
    en: 'Remove one to make room for a new alert.',
    zh: '請先移除一個提示，再新增提示。',
  },
  'accounts.fx.priceAlert.currency.title': { en: 'Which rate shall we watch?', zh: '你想留意哪個匯率？' },
  'accounts.fx.priceAlert.pair': { en: 'Currency pair', zh: '貨幣組合' },
  'accounts.fx.priceAlert.type': { en: 'Alert type', zh: '提示類別' },
  'accounts.fx.priceAlert.type.PRICE_MOVEMENT': { en: 'Target rate', zh: '目標匯率' },
  'accounts.fx.priceAlert.type.PRICE_MOVEMENT.description': {
    en: 'When the rate reaches a figure that you set',
    zh: '匯率到達你設定的水平時',
  },
  'accounts.fx.priceAlert.type.CHANGE_PERCENT': { en: 'Change since you set it', zh: '由設定時起的升跌' },
  'accounts.fx.priceAlert.type.CHANGE_PERCENT.description': {
    en: 'When it moves by a percentage from the present rate',
    zh: '較現時匯率升跌達指定百分比時',
  },
  'accounts.fx.priceAlert.type.DAY_CHANGE': { en: 'Change in a day', zh: '單日升跌' },
  'accounts.fx.priceAlert.type.DAY_CHANGE.description': {
    en: 'When it moves by a percentage from the previous close',
    zh: '較前一日收市升跌達指定百分比時',
  },
  'accounts.fx.priceAlert.direction.UP': { en: 'Rises', zh: '上升' },
  'accounts.fx.priceAlert.direction.DOWN': { en: 'Falls', zh: '下跌' },
  'accounts.fx.priceAlert.field.rate': { en: 'When 1 {currency} reaches', zh: '當 1 {currency} 到達' },
  'accounts.fx.priceAlert.field.rate.same': {
    en: 'That’s the live rate. Choose one above or below it.',
    zh: '這是即時匯率，請輸入較高或較低的數字。',
  },
  'accounts.fx.priceAlert.field.percentage': { en: 'Percentage', zh: '升跌百分比' },
  'accounts.fx.priceAlert.field.percentage.error': { en: 'Enter up to {max}%.', zh: '最多為 {max}%。' },
  'accounts.fx.priceAlert.condition': { en: 'Alert at', zh: '提示條件' },
  'accounts.fx.priceAlert.expiry': { en: 'Tell me', zh: '通知次數' },
  'accounts.fx.priceAlert.expiry.ONCE': { en: 'Once', zh: '一次' },
  'accounts.fx.priceAlert.expiry.NEVER': { en: 'Repeatedly', zh: '重複' },
  'accounts.fx.priceAlert.expiry.ONCE.hint': {
    en: 'The alert ends once we’ve told you.',
    zh: '通知你後，提示即會結束。',
  },
  'accounts.fx.priceAlert.expiry.NEVER.hint': {
    en: 'At most once a day, until you remove the alert.',
    zh: '每日最多通知一次，直至你移除提示。',
  },
  'accounts.fx.priceAlert.review.title': { en: 'Check your alert', zh: '核對匯率提示' },
  'accounts.fx.priceAlert.placed.title': { en: 'Alert set', zh: '已設定提示' },
  'accounts.fx.priceAlert.notifications': {
    en: 'Keep notifications on, so that you hear from us in time.',
    zh: '請保持開啟通知，以便及時收到提示。',
  },
  'accounts.fx.priceAlert.notifications.button': { en: 'Notification settings', zh: '通知設定' },
});

/**
 * Declaration merging adds these keys to the shared Texts interface. It has to be an interface, as
 * a type alias cannot be merged, and the body stays empty because the keys all come from the
 * object above.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
