import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.payment.identifierType.fpsId': { en: 'FPS ID', zh: '轉數快識別碼' },
  'payment.payment.identifierType.bankAccount': { en: 'Bank account', zh: '銀行戶口' },
  'payment.payment.identifierType.phone': { en: 'Mobile number', zh: '手機號碼' },
  'payment.payment.identifierType.email': { en: 'Email', zh: '電郵地址' },
  'payment.payee.validation.contactName.alreadyExists': {
    en: 'You already have a payee with this name.',
    zh: '你已有同名的收款人。',
  },
  'payment.payee.validation.contactName.curlyBrace': {
    en: 'A name can’t contain curly brackets.',
    zh: '名稱不可包含大括號。',
  },
  'common.textInput.maxCharacters': { en: 'Use at most {max} characters.', zh: '最多可輸入 {max} 個字元。' },
  'common.textInput.minCharacters': { en: 'Use at least {min} characters.', zh: '請輸入最少 {min} 個字元。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
