import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.input.decrease': { en: 'Decrease {field}', zh: '減少{field}' },
  'common.input.increase': { en: 'Increase {field}', zh: '增加{field}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
