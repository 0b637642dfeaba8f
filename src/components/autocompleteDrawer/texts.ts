/*
 * Defines the drawer's texts in English and Chinese when imported, which is why components import
 * it for that effect alone. The caller passes the number for `{min}`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.autocomplete.startTyping': { en: 'Start typing to search', zh: '輸入文字開始搜尋' },
  'common.autocomplete.keepTyping': {
    en: 'Type at least {min} characters to search',
    zh: '請輸入最少 {min} 個字元以搜尋',
  },
  'common.autocomplete.useTyped': { en: 'Use what I typed', zh: '使用我輸入的內容' },
  'common.autocomplete.searchFailed': { en: 'The search isn’t working right now', zh: '暫時未能搜尋' },
});

/**
 * Declaration merging adds these keys to the shared type.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
