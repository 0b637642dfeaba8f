/*
 * Defines the progress bar's fallback label and adds its key to `Texts`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'designKit.progressBar.label': { en: 'Progress', zh: '進度' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
