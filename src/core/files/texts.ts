import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.errors.file.wrongType.title': { en: 'We can’t take this kind of file', zh: '不支援此檔案格式' },
  'common.errors.file.wrongType.description': {
    en: 'Choose a file in another format and try again.',
    zh: '請選擇其他格式的檔案，然後再試一次。',
  },
  'common.errors.file.unreadable.title': { en: 'We couldn’t read this file', zh: '未能讀取此檔案' },
  'common.errors.file.unreadable.description': {
    en: 'It may be empty, damaged or in a format that this device can’t open. Please choose another one.',
    zh: '檔案可能是空白、已損壞，或此裝置無法開啟其格式，請選擇另一個。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
