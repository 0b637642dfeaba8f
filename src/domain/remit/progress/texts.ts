/*
 * Defines the English and Chinese labels for the rows of a remittance's details, and adds their
 * keys to the shared text types.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.progress.wasToGet': { en: 'They were to get', zh: '原定收款金額' },
  'remit.progress.recipientAccount': { en: 'Their account', zh: '收款戶口' },
  'remit.field.recipient': { en: 'Payee', zh: '收款人' },
  'remit.field.youSend': { en: 'You send', zh: '你匯出' },
  'remit.field.theyGet': { en: 'They get', zh: '對方收到' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
