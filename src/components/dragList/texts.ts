/*
 * Defines the spoken label of the drag handle in both languages and merges its key into the shared
 * `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dragList.moveUp': { en: 'Move {name} up', zh: '將 {name} 上移' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
