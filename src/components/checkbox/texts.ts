/*
 * Defines the filter drawer's texts in both languages and merges their keys into the shared
 * `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.filter.apply': { en: 'Apply', zh: '套用' },
  'common.filter.noOptions': { en: 'Nothing to show', zh: '沒有可選項目' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
