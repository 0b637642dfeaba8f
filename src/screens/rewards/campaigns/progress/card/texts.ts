import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'rewards.progress.stamps': { en: '{earned} of {total} stamps', zh: '{total} 個印花中已獲 {earned} 個' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
