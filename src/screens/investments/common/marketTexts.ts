/*
 * Defines the English and Chinese names of the market choices and merges their keys into the
 * shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.exchangeCountryCode.all': { en: 'All', zh: '全部' },
  'investments.exchangeCountryCode.hk': { en: 'Hong Kong', zh: '香港' },
  'investments.exchangeCountryCode.us': { en: 'US', zh: '美國' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
