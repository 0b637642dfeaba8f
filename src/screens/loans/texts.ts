/*
 * Defines the label for early repayment and adds its key to `Texts`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.loanDetails.moreMenu.options.earlyRepayment': { en: 'Repay early', zh: '提早還款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
