import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.payee.detail.pay': { en: 'Pay', zh: '轉賬' },
  'payment.payee.detail.request': { en: 'Request', zh: '收款' },
  'payment.payee.detail.bic': { en: 'SWIFT code', zh: 'SWIFT 代碼' },
  'payment.payee.detail.notRegistered': {
    en: 'This payee isn’t registered, so a lower daily limit applies.',
    zh: '此收款人尚未登記，每日轉賬限額較低。',
  },
  'payment.payee.detail.registrationLocked': {
    en: 'This payee isn’t registered, so a lower daily limit applies. You’ve locked the registration of payees.',
    zh: '此收款人尚未登記，每日轉賬限額較低。你已鎖定收款人登記。',
  },
  'payment.payee.detail.unlock': { en: 'Payment controls', zh: '付款保障' },
  'payment.payee.detail.register': { en: 'Register', zh: '登記' },
  'payment.payee.detail.limits': { en: 'See limits', zh: '查看限額' },
  'payment.payee.detail.crossBorder': {
    en: 'This payee is paid in renminbi, at a bank in mainland China.',
    zh: '此收款人以人民幣在內地銀行收款。',
  },
  'payment.payee.detail.noRequest.title': {
    en: 'You can’t request money from this payee',
    zh: '不能向此收款人要求收款',
  },
  'payment.payee.detail.noRequest.description': {
    en: 'Requests go to Kiv customers, by their mobile number or account.',
    zh: '收款要求只可透過手機號碼或戶口號碼發送給 Kiv 客戶。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
