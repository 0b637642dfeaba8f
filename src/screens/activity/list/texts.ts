import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.listing.title': { en: 'Activity', zh: '交易紀錄' },
  'transactions.listing.insights': { en: 'Insights', zh: '收支分析' },
  'transactions.listing.end': { en: 'That’s everything', zh: '已顯示所有紀錄' },
  'transactions.listing.status.pending': { en: 'Pending', zh: '處理中' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
