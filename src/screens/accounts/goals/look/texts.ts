/*
 * Defines the English and Chinese texts for choosing a goal's name and look, along with an image
 * size limit kept as a text.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.avatar.maxSizeKB': { en: '250', zh: '250' },
  'accounts.create.name.title': { en: 'What are you saving for?', zh: '你想為甚麼儲蓄？' },
  'accounts.create.name.label': { en: 'Name', zh: '名稱' },
  'accounts.create.name.limit': { en: 'Up to {maxLength} characters', zh: '最多 {maxLength} 個字元' },
  'accounts.create.name.required': { en: 'Enter a name', zh: '請輸入名稱' },
  'accounts.create.look.title': { en: 'Give it a look', zh: '選擇外觀' },
});

/**
 * Makes the keys above known to the type checker.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
