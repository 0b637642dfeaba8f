/*
 * Defines the general input error messages in English and Chinese and adds their keys to the
 * shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.errors.mandatoryInput': { en: 'Please fill this in', zh: '請填寫此欄' },
  'common.errors.nonEnglishCharacter': {
    en: 'Please use English letters and numbers only',
    zh: '請只使用英文字母及數字',
  },
  'common.errors.nonPositiveNumber': { en: 'Please enter 0 or more', zh: '請輸入 0 或以上的數目' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
