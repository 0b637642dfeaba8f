import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.linkagePill': { en: 'Your card spends from here', zh: '卡消費戶口' },
  'cards.account.main': { en: 'Main account', zh: '主要戶口' },
  'cards.account.credit': { en: 'Kiv Credit', zh: 'Kiv 信貸' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
