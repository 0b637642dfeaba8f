/*
 * Defines two texts in English and Chinese and merges their keys into the shared `Texts`
 * interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.button.moreInfo': { en: 'More information', zh: '更多資料' },
  'currencyPair.label': { en: '{from} to {to}', zh: '{from} 兌 {to}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
