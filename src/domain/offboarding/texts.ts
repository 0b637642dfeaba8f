import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'offboarding.dependents.HOLDS_UP': { en: 'Settle these first', zh: '請先處理以下事項' },
  'offboarding.dependents.GOES_ON': { en: 'These move to your main account', zh: '以下安排會轉由主要戶口處理' },
  'offboarding.dependents.ENDS': { en: 'These end with it', zh: '以下安排會隨之終止' },
  'offboarding.dependents.unknown': {
    en: 'We couldn’t check what else this affects',
    zh: '暫時未能查看會受影響的安排',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
