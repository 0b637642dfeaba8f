import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'designKit.rule.met': { en: 'Met', zh: '已符合' },
  'designKit.rule.notMet': { en: 'Not met', zh: '未符合' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
