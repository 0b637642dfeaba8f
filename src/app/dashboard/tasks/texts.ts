import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.forceUpdatePhoneNumber.title': { en: 'Add your mobile number', zh: '請新增手機號碼' },
  'settings.forceUpdatePhoneNumber.description': {
    en: 'We need a number for your security codes and alerts. It only takes a minute.',
    zh: '我們需要你的手機號碼，以發送驗證碼及重要提示。只需一分鐘。',
  },
  'settings.forceUpdatePhoneNumber.cta.update': { en: 'Add mobile number', zh: '新增手機號碼' },
  'settings.forcePhoneNumberVerification.title': { en: 'Verify your mobile number', zh: '請驗證手機號碼' },
  'settings.forcePhoneNumberVerification.description': {
    en: 'Our messages don’t reach you there, or someone else has verified this number. Confirm it, or give us a new one.',
    zh: '我們的短訊未能送達，或其他人已驗證這個號碼。請確認號碼屬於你，或提供新的號碼。',
  },
  'settings.forcePhoneNumberVerification.cta.verify': { en: 'Verify mobile number', zh: '驗證手機號碼' },
  'settings.forceUpdateEmail.title': { en: 'Update your email address', zh: '請更新電郵地址' },
  'settings.forceUpdateEmail.description': {
    en: 'Our emails aren’t reaching you. Give us an address that works, so you don’t miss important notices.',
    zh: '我們未能向你發送電郵。請提供有效的電郵地址，以免錯過重要通知。',
  },
  'settings.forceUpdateEmail.cta.update': { en: 'Update email address', zh: '更新電郵地址' },
  'settings.forceEmailVerification.title': { en: 'Verify your email address', zh: '請驗證電郵地址' },
  'settings.forceEmailVerification.description': {
    en: 'We’ll email you a 6-digit code, to be sure that important notices reach you.',
    zh: '我們會以電郵發送 6 位數字驗證碼，確保你能收到重要通知。',
  },
  'settings.forceEmailVerification.cta.verify': { en: 'Verify email address', zh: '驗證電郵地址' },

  'lending.forceDelinquentCustomerRepay.title': { en: 'Your repayment is overdue', zh: '你的還款已逾期' },
  'lending.forceDelinquentCustomerRepay.description1': {
    en: 'Please repay what’s overdue now, so that you can keep using Kiv Credit.',
    zh: '請即償還逾期款項，以便繼續使用 Kiv 信貸。',
  },
  'lending.forceDelinquentCustomerRepay.description2': {
    en: 'Kiv Credit is on hold until you repay what’s overdue. Late payments can affect your credit record.',
    zh: 'Kiv 信貸已暫停使用，償還逾期款項後即可恢復。逾期還款或會影響你的信貸紀錄。',
  },
  'lending.forceDelinquentCustomerRepay.cta.repay': { en: 'Repay now', zh: '立即還款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
