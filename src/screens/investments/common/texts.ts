import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/** Words that every investment screen may need. */
const texts = defineTexts({
  'investments.unknown': { en: 'Unknown', zh: '未能提供' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
