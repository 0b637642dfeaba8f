import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'submission.anyOrder': { en: 'What you confirmed earlier', zh: '你較早前確認的指示' },
  'submission.orderOf': { en: '{order} of {amount}', zh: '{order}（{amount}）' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
