/*
 * Defines the toggle's labels in English and Chinese and adds their keys to `Texts`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'infoRow.showMore': { en: 'Show more', zh: '顯示更多' },
  'infoRow.showLess': { en: 'Show less', zh: '收起' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
