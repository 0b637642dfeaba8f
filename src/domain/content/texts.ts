/*
 * Holds the sentence about campaign terms in pieces, so that the middle one can stand apart. The
 * English prefix ends in an escaped space, which separates it from the next piece.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.terms.title': { en: 'Terms and conditions', zh: '條款及細則' },
  'discover.termsStatement.prefix.rewards': { en: 'Rewards are subject to the\u0020', zh: '獎賞受' },
  'discover.termsStatement.cta': { en: 'campaign terms', zh: '推廣條款' },
  'discover.termsStatement.postfix': { en: '.', zh: '約束。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
