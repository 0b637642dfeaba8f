/*
 * Holds the two notes on how soon the money arrives; useCheckBankReceiptMode picks one by the last
 * part of its key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.bankReceiptMode.insightBox.realTime': {
    en: 'The money usually arrives within seconds.',
    zh: '款項一般會即時到賬。',
  },
  'payment.bankReceiptMode.insightBox.batch': {
    en: 'The payee’s bank processes this transfer in batches, so it may take up to one working day.',
    zh: '收款銀行會分批處理此轉賬，款項最遲於一個工作天內到賬。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
