/*
 * Defines the English and Chinese words for the delivery of a card, for the card notices and for
 * the credit notices, and adds their keys to the type of all texts. The notice files import it for
 * its effect alone, so that the definitions have run before a component looks up a key. Some keys
 * are put together from a status when they are used, so a search for the whole key doesn't find
 * them: `cards.details.delivery.` is followed by the delivery status, `lending.credit.failed.` by
 * the status of a failed repayment.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled by the caller under the same name, so both languages of an entry need
 * the same ones: `{ count: 3 }` turns `cards.notice.seeAll` into "See all 3 notices". A new
 * delivery or failure status needs an entry that ends in exactly that status, as
 * `cards.details.delivery.MAILED` does. The credit notices pass their amounts as finished text,
 * either formatted or hidden, so no currency belongs in the words here.
 */
const texts = defineTexts({
  'cards.details.delivery.title': { en: 'Delivery', zh: '郵寄進度' },
  'cards.details.delivery.IN_PROGRESS': { en: 'We’re making your card', zh: '正在製作你的卡' },
  'cards.details.delivery.MAILED': { en: 'Your card is in the post', zh: '你的卡已寄出' },
  'cards.details.delivery.DELIVERED': { en: 'Your card should have arrived', zh: '你的卡應已寄達' },
  'cards.details.delivery.step.IN_PROGRESS': { en: 'Being made', zh: '製作中' },
  'cards.details.delivery.step.MAILED': { en: 'Posted', zh: '已寄出' },
  'cards.details.delivery.step.DELIVERED': { en: 'Delivered', zh: '已寄達' },
  'cards.details.delivery.estimate': { en: 'Estimated delivery: {dates}', zh: '預計寄達：{dates}' },
  'cards.details.delivery.noEstimate': {
    en: 'We’ll show the delivery dates once it is posted.',
    zh: '寄出後我們會顯示預計寄達日期。',
  },
  'cards.details.delivery.missing': { en: 'Not arrived?', zh: '未收到？' },
  'cards.details.delivery.note': {
    en: 'We post your card to your mailing address. Activate it only when you have it in your hands.',
    zh: '我們會將卡寄往你的通訊地址。請在收到卡後才啟動。',
  },
  'cards.notice.seeAll': { en: 'See all {count} notices', zh: '查看全部 {count} 則提示' },
  'cards.notice.dismiss': { en: 'Dismiss: {title}', zh: '關閉：{title}' },
  'cards.notice.delivery.text': {
    en: 'See where it is, and activate it when it arrives.',
    zh: '查看郵寄進度，並在收到後啟動。',
  },
  'cards.notice.activation.text': { en: 'Activate it and choose your PIN.', zh: '啟動你的卡並設定卡密碼。' },
  'cards.notice.renewed.title': { en: 'Your card has been renewed', zh: '你的卡已續期' },
  'cards.notice.renewed.text': { en: 'The new one already works online.', zh: '新卡已可在網上使用。' },
  'cards.notice.fallback.title': { en: 'Have a backup ready', zh: '預備後備付款' },
  'cards.notice.fallback.text': {
    en: 'Let your main account pay when your credit is used up.',
    zh: '信貸額不足時，由主要戶口付款。',
  },
  'cards.notice.wallet.title': { en: 'Tap to pay with this phone', zh: '以此手機拍卡付款' },
  'lending.notice.overdue.title': { en: 'Your repayment is overdue', zh: '你的還款已逾期' },
  'lending.notice.overdue.text': {
    en: 'Repay {amount} now to keep using Kiv Credit.',
    zh: '請即償還 {amount}，以繼續使用 Kiv 信貸。',
  },
  'lending.notice.blocked.title': { en: 'Kiv Credit is on hold', zh: 'Kiv 信貸已暫停使用' },
  'lending.notice.blocked.text': {
    en: 'Repay the overdue {amount} and you can use it again at once.',
    zh: '償還逾期的 {amount} 後即可恢復使用。',
  },
  'lending.notice.dueSoon.title': { en: 'Your repayment is due soon', zh: '還款即將到期' },
  'lending.notice.dueSoon.text': { en: 'Pay at least {amount} by {date}.', zh: '請於 {date}或之前償還最少 {amount}。' },
  'lending.notice.positive.title': { en: 'Kiv Credit holds {amount} of your money', zh: 'Kiv 信貸有 {amount} 結餘' },
  'lending.notice.positive.text': {
    en: 'Spend it, or move it to your main account.',
    zh: '可用作簽賬，或轉至主要戶口。',
  },
  'lending.credit.failed.title': { en: 'We couldn’t repay {amount}', zh: '未能償還 {amount}' },
  'lending.credit.failed.FAILED_CASA_ADD_MONEY': {
    en: 'Your account didn’t hold enough money.',
    zh: '你的戶口結餘不足。',
  },
  'lending.credit.failed.FAILED_CREDIT_EXCEED_LIMIT': {
    en: 'It would have put more on Kiv Credit than it can hold.',
    zh: '此還款會令 Kiv 信貸的結餘超出上限。',
  },
  'lending.credit.failed.FAILED_CREDIT_OTHER': {
    en: 'One of the accounts couldn’t be used. Nothing was taken.',
    zh: '其中一個戶口暫時無法使用，我們並未扣款。',
  },
  'lending.credit.failed.lapse.today': { en: 'Your minimum payment is due today.', zh: '最低還款額於今日到期。' },
  'lending.credit.failed.lapse.tomorrow': { en: 'Your minimum payment is due tomorrow.', zh: '最低還款額於明日到期。' },
  'lending.credit.failed.lapse.inDays': {
    en: 'Your minimum payment is due in {days} days.',
    zh: '最低還款額於 {days} 日後到期。',
  },
});

/**
 * Merges the keys into the shared `Texts` interface, which lets TypeScript know them outside this
 * module. It does nothing at run time, so the import for the effect is still needed.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
