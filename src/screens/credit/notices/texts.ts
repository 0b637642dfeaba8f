import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.noticeTrayList.title': { en: 'Notices', zh: '提示' },
  'lending.noticeTrayList.empty': { en: 'Nothing to do right now', zh: '暫時沒有提示' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
