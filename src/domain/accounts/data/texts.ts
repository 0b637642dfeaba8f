import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.accountName.main': { en: 'Main account', zh: '主要戶口' },
  'accounts.accountName.mainInCurrency': { en: '{currency} account', zh: '{currency} 戶口' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
