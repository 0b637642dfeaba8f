import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insights.categories.breakdown.transactionCount': {
    en: '{count} transactions',
    zh: '{count} 宗交易',
  },
  'insights.categories.breakdown.transactionCount.one': { en: '1 transaction', zh: '1 宗交易' },
  'insights.categories.breakdown.note': {
    en: 'Completed payments only. Other currencies are converted at reference rates.',
    zh: '只計算已完成的交易，外幣按參考匯率折算。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
