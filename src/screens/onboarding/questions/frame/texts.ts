/*
 * Adds the button label that QuestionStep shows during an edit.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.cta.update': { en: 'Update', zh: '更新' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
