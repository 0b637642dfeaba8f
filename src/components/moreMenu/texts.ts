/*
 * Holds the menu's texts, among them the sheet's fallback label and the entry for changing
 * language, and adds their keys to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.moreMenu.label': { en: 'More options', zh: '更多選項' },
  'common.moreMenu.cta.FAQ': { en: 'FAQs', zh: '常見問題' },
  'common.moreMenu.changeLanguage.title': { en: 'Change language', zh: '更改語言' },
  // Each names the other language, in that language.
  'common.moreMenu.cta.changeLanguage': { en: '繁體中文', zh: 'English' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
