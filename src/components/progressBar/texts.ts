/*
 * Registers the wording for a completed and a pending step, and adds its keys to Texts.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'progressStep.completed': { en: 'Completed', zh: '已完成' },
  'progressStep.pending': { en: 'Not completed yet', zh: '尚未完成' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
