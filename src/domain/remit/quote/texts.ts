import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.fee.promotion': { en: '{percent}% off the exchange fee', zh: '兌換費減 {percent}%' },
  'remit.fee.kivPlus': { en: 'KivPlus discount', zh: 'KivPlus 優惠' },
  'remit.field.converted': { en: 'We convert', zh: '兌換金額' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
