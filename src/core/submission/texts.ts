import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'submission.latestChange': { en: 'Your latest change', zh: '你剛才的更改' },
  'submission.orderOf': { en: '{order} of {amount}', zh: '{order}（{amount}）' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
