/*
 * Holds the bill number field's helper text and its general title, in English and Chinese.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.billPayment.billNumber.helper': { en: 'As printed on your bill', zh: '請按賬單所示輸入' },
  'payment.transferFields.billNumber': { en: 'Bill number', zh: '賬單號碼' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
