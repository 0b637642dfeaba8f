import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.addRemitRecipient.currency': { en: 'Currency', zh: '貨幣' },
  'remit.addRemitRecipient.paymentMethods': { en: 'Receives by', zh: '收款方式' },
  'remit.addRemitRecipient.firstLine': { en: 'Street address', zh: '街道地址' },
  'remit.addRemitRecipient.details.accountType': { en: 'Account type', zh: '戶口類別' },
  'remit.addRemitRecipient.details.SAVINGS': { en: 'Savings', zh: '儲蓄戶口' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
