import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({ 'discover.latest.promotions': { en: 'What’s new', zh: '最新推介' } });

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
