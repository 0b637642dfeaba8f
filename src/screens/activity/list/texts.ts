import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.activityCard.title': { en: 'Recent activity', zh: '最近交易' },
  'transactions.activityCard.empty': { en: 'Money in and out will show here.', zh: '你的收支紀錄會在這裏顯示。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
