import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.instruction.confirmation.statement': {
    en: 'Please check the details. A payment can’t be taken back once it’s sent.',
    zh: '請核對以上資料，款項一經轉出便無法撤回。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
