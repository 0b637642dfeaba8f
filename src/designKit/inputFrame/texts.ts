/*
 * Defines the clear button's label in two languages and adds its key to `Texts`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'designKit.input.clear': { en: 'Clear {field}', zh: '清除{field}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
