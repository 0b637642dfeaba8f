/*
 * Defines the pagination's texts in English and Chinese and merges their keys into the shared
 * `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'carousel.previous': { en: 'Previous page', zh: '上一頁' },
  'carousel.next': { en: 'Next page', zh: '下一頁' },
  'carousel.page': { en: 'Page {page} of {count}', zh: '第 {page} 頁，共 {count} 頁' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
