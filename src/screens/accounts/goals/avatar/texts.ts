/*
 * Defines the labels of the photo and pattern choices in both languages and adds their keys to the
 * shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.avatar.choosePhoto': { en: 'Choose a photo', zh: '選擇相片' },
  'accounts.avatar.chosenPhoto': { en: 'Your photo', zh: '你的相片' },
  'accounts.avatar.pattern': { en: 'Pattern {number}', zh: '圖案 {number}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
