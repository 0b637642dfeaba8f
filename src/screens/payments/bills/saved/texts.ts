import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.billPayment.payee.title': { en: 'Saved bill', zh: '已儲存賬單' },
  'payment.billPayment.payee.nickname': { en: 'Nickname', zh: '暱稱' },
  'payment.billPayment.payee.nickname.helper': { en: 'Only you see this', zh: '只有你會看到' },
  'payment.billPayment.payee.add.title': { en: 'Add a bill', zh: '新增賬單' },
  'payment.billPayment.payee.add.confirm': { en: 'Save this bill?', zh: '儲存此賬單？' },
  'payment.billPayment.payee.add.done': { en: 'Bill saved', zh: '已儲存賬單' },
  'payment.billPayment.payee.edit.title': { en: 'Edit bill', zh: '編輯賬單' },
  'payment.billPayment.payee.pay': { en: 'Pay', zh: '繳費' },
  'payment.billPayment.payee.delete': { en: 'Delete', zh: '刪除' },
  'payment.billPayment.payee.delete.title': { en: 'Delete this saved bill?', zh: '刪除此賬單？' },
  'payment.billPayment.payee.delete.description': {
    en: 'Any payments you’ve scheduled for it will still be made. You can stop them under Rules.',
    zh: '已預設的繳費仍會如期支付，你可在「自動指示」中停止。',
  },
  'payment.billPayment.payee.delete.done': { en: 'Bill deleted', zh: '已刪除賬單' },
  'payment.billPayment.payee.history': { en: 'Payments', zh: '繳費紀錄' },
  'payment.billPayment.payee.history.empty': {
    en: 'Your payments of this bill will appear here.',
    zh: '此賬單的繳費紀錄會在此顯示。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
