/*
 * Defines the title and description shown when a search finds nothing, in English and Chinese, and
 * adds their keys to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'designKit.drawer.noResults.title': { en: 'No results', zh: '找不到結果' },
  'designKit.drawer.noResults.description': {
    en: 'Check the spelling or try another word.',
    zh: '請檢查輸入內容，或試試其他字詞。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
