/*
 * Defines the label that `StampGrid` gives to screen readers, with slots for both counts.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'rewards.progress.stamps': { en: '{earned} of {total} stamps', zh: '已獲 {earned} 個印花，共 {total} 個' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
