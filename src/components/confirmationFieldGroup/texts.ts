/*
 * Defines the pending label in both languages and adds its key to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'components.confirmation.pending': { en: 'Pending', zh: '處理中' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
