/*
 * Holds the merchant picker's wording. `{number}` is a placeholder to be filled in by the caller,
 * so it must be spelt alike in both languages.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.billPayment.merchantListDrawer.placeholder': { en: 'Merchant', zh: '商戶' },
  'payment.billPayment.merchantListDrawer.title': { en: 'Choose a merchant', zh: '選擇商戶' },
  'payment.billPayment.merchantNumber': { en: 'Merchant number {number}', zh: '商戶編號 {number}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
