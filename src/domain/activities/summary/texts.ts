/*
 * Holds the English and Chinese texts for a category's transaction count and for the note on what
 * the figures include, and adds their keys to the shared Texts interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The row supplies {count}; the .one texts carry their number themselves.
 */
const texts = defineTexts({
  'insights.categories.breakdown.transactionCount': {
    en: '{count} transactions',
    zh: '{count} 宗交易',
  },
  'insights.categories.breakdown.transactionCount.one': { en: '1 transaction', zh: '1 宗交易' },
  'insights.categories.breakdown.note': {
    en: 'Completed payments only, less refunds. When you pay off earlier spending in instalments, only the interest counts. Other currencies are converted at reference rates.',
    zh: '只計算已完成的交易，並已扣除退款。以分期償還先前的支出時，只計算利息。外幣按參考匯率折算。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
