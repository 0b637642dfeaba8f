/*
 * Supplies the English and Chinese wording for the cross-border payment flow, its limit messages
 * and its fraud warnings. It exports nothing and is imported for its effect: loading it runs
 * `defineTexts`, and the declaration at the end adds the same keys to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Words in braces are placeholders, so they must be spelt alike in both languages and in the code
 * that fills them, such as `left` in `useValidateInputAmount`. That hook also builds the keys
 * under `payment.crossBorder.limit.` at run time: the reason `daily` gives
 * `payment.crossBorder.limit.daily`. A search for the full key therefore misses this use, and
 * renaming a reason means renaming its key too.
 */
const texts = defineTexts({
  'payment.crossBorder.title.bank': { en: 'To a mainland account', zh: '轉賬至內地戶口' },
  'payment.crossBorder.title.phone': { en: 'To a mainland mobile', zh: '轉賬至內地手機號碼' },
  'payment.crossBorder.title.alipay': { en: 'To Alipay', zh: '匯款至支付寶' },
  'settings.marketingConsent.callout.showRate': { en: '1', zh: '1' },
  'payment.crossBorder.kind': { en: 'Cross-border FPS', zh: '跨境轉數快' },
  'payment.crossBorder.message': { en: 'Message', zh: '訊息' },
  'payment.crossBorder.payees': { en: 'Your payees', zh: '你的收款人' },
  'payment.crossBorder.phone.tip': {
    en: 'The number must be linked to a mainland bank account. We’ll show you the name before you pay.',
    zh: '手機號碼須已連結內地銀行戶口。付款前我們會顯示收款人名稱。',
  },
  'payment.crossBorder.limit.max': {
    en: 'That’s over the highest daily limit for payees who aren’t registered. Your own limits leave {left}.',
    zh: '金額超出未登記收款人的每日最高限額。你現時的限額尚餘 {left}。',
  },
  'payment.crossBorder.limit.daily': {
    en: 'Your daily limit for this payee leaves {left}.',
    zh: '此收款人的每日限額尚餘 {left}。',
  },
  'payment.crossBorder.limit.overseaMax': {
    en: 'That’s over the highest daily limit. Your own limits leave {left} to send abroad.',
    zh: '金額超出每日最高限額。按你現時的限額尚可匯出 {left}。',
  },
  'payment.crossBorder.limit.overseaDaily': {
    en: 'Your daily overseas limit leaves {left}.',
    zh: '你的每日海外轉賬限額尚餘 {left}。',
  },
  'payment.crossBorder.limit.allSpent': {
    en: 'You’ve reached today’s maximum. Choose a later date.',
    zh: '已達今日最高限額，請選擇較後日期。',
  },
  'payment.suspicious.insight.description': {
    en: 'This payee is linked to reports of fraud.',
    zh: '此收款人涉及詐騙舉報。',
  },
  'common.alert.button.cancel': { en: 'Got it', zh: '知道了' },
  'payment.suspicious.modal.title': { en: 'High risk of fraud', zh: '高危詐騙警示' },
  'payment.suspicious.modal.description': {
    en: 'This payee has been named in a {scamReport}. Don’t pay unless you are sure who it is.',
    zh: '此收款人曾涉及{scamReport}。除非你確定對方身份，否則請勿付款。',
  },
  'payment.suspicious.modal.scamReport': { en: 'scam report', zh: '詐騙舉報' },
  'payment.suspiciousModal.payee': { en: 'Payee', zh: '收款人' },
  'payment.suspicious.information': {
    en: 'We check every payee against the police’s list of accounts and numbers reported in scams. Call the person on a number that you already know before you pay. If in doubt, ring the anti-scam helpline on 18222.',
    zh: '我們會按警方的詐騙舉報名單核對每位收款人。付款前，請以你已知的電話號碼向對方求證。如有懷疑，請致電防騙諮詢熱線 18222。',
  },
});

/**
 * An interface merges with others of the same name, so this adds keys to `Texts` without replacing
 * those declared elsewhere. A type alias could not do that.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
