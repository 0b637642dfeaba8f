/*
 * Defines the English and Chinese texts of the story list and merges their keys into the shared
 * Texts interface, so that the type checker knows them.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'stories.previous': { en: 'Previous story', zh: '上一則' },
  'stories.next': { en: 'Next story', zh: '下一則' },
  'stories.empty.title': { en: 'You’re all caught up', zh: '暫時沒有新內容' },
  'stories.empty.description': {
    en: 'New stories about your money will show up here.',
    zh: '與你理財有關的新內容將在此顯示。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
