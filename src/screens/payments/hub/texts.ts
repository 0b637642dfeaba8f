/*
 * Defines the hub's texts in English and Chinese and adds their keys to the app-wide text types.
 * The definition runs when the module is first imported, which is why the quick action table
 * imports it without taking anything from it. The type declaration at the end is derived from the
 * same table, so that a new text needs to be written in one place only.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Other modules refer to these keys as plain strings, so a renamed key must be renamed there too,
 * as in the quick action table. Where a text has a placeholder such as {name} or {count}, both
 * languages carry it under the same spelling; a translation without it would leave the value out.
 */
const texts = defineTexts({
  'payment.actionHub.title': { en: 'Transfer', zh: '轉賬' },
  'payment.actionHub.laisee': { en: 'Laisee', zh: '利是' },
  'payment.actionHub.quickAction.title': { en: 'Quick actions', zh: '快捷操作' },
  'payment.actionHub.quickActions.phoneEmailTransfer': { en: 'Mobile or email', zh: '手機或電郵' },
  'payment.actionHub.quickActions.bankTransfer': { en: 'Bank account', zh: '銀行戶口' },
  'payment.actionHub.quickActions.moveMoney': { en: 'Move money', zh: '戶口互轉' },
  'payment.actionHub.quickActions.fpsId': { en: 'FPS ID', zh: '轉數快識別碼' },
  'payment.actionHub.quickActions.registerKivWithFps': { en: 'Register for FPS', zh: '登記轉數快' },
  'payment.actionHub.quickActions.qrCodePayment': { en: 'QR code', zh: '二維碼' },
  'payment.actionHub.frequent.title': { en: 'Often paid', zh: '常用收款人' },
  'payment.actionHub.frequent.empty': {
    en: 'People you pay often will be here.',
    zh: '你經常轉賬的收款人會在此顯示。',
  },
  'payment.actionHub.frequent.remove': { en: 'Remove {name} from “Often paid”', zh: '從常用收款人移除 {name}' },
  'payment.actionHub.frequent.removed': { en: '{name} is no longer in “Often paid”', zh: '已從常用收款人移除 {name}' },
  'payment.actionHub.payees.title': { en: 'Payees', zh: '收款人' },
  'payment.actionHub.payees.seeAll': { en: 'See all {count}', zh: '查看全部 {count} 位' },
  'payment.actionHub.more.title': { en: 'More', zh: '更多' },
  'payment.actionHub.planned.title': { en: 'Planned transfers', zh: '預設轉賬' },
  'payment.actionHub.more.rules': { en: 'Rules', zh: '自動指示' },
  'payment.actionHub.more.bills': { en: 'Pay a bill', zh: '繳費' },
  'payment.actionHub.more.request': { en: 'Request money', zh: '要求收款' },
  'payment.actionHub.more.pullFunds': { en: 'Add money from another bank', zh: '從其他銀行存入款項' },
  'payment.actionHub.more.remit': { en: 'Send money abroad', zh: '海外匯款' },
  'payment.actionHub.more.limits': { en: 'Transfer limits', zh: '轉賬限額' },
  'payment.actionHub.more.fps': { en: 'FPS settings', zh: '轉數快設定' },
  'payment.actionHub.credit.title': { en: 'Transfer with Kiv Credit', zh: '以 Kiv 信貸轉賬' },
  'payment.actionHub.credit.description': {
    en: 'When you send Hong Kong dollars by FPS, you can choose Kiv Credit as the account to pay from.',
    zh: '以轉數快轉賬港元時，你可選擇以 Kiv 信貸戶口付款。',
  },
  'payment.actionHub.credit.note': {
    en: 'A fee may apply above your free monthly amount. You always see it before you confirm. To borrow or not to borrow? Borrow only if you can repay!',
    zh: '超出每月免費額可能須付手續費，確認前必定會先顯示。借定唔借？還得到先好借！',
  },
});

/**
 * The interface has no members of its own: it merges the keys of the table above into the shared
 * Texts type.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
