import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.phone.label': { en: 'Phone number', zh: '電話號碼' },
  'common.phone.countryCode': { en: 'Country or region code', zh: '國家或地區區號' },
  'common.phone.search': { en: 'Search by name or code', zh: '搜尋名稱或區號' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
