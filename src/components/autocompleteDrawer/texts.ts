import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.autocomplete.startTyping': { en: 'Start typing to search', zh: '輸入文字開始搜尋' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
