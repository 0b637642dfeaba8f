/*
 * Defines the general message for a page that failed to load, in both languages.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.pagedList.moreFailed': { en: 'We couldn’t load more.', zh: '未能載入更多。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
