import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.tncPageHeader': { en: 'Campaign terms', zh: '推廣條款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
