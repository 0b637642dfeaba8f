/*
 * Defines the filter bar's texts in both languages. Components import this module for its effect,
 * which runs defineTexts.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.filter.clearAll': { en: 'Clear all', zh: '全部清除' },
  'transactions.filter.title': { en: 'Filters', zh: '篩選' },
  'transactions.filter.search.placeholder': { en: 'Search', zh: '搜尋交易' },
  'transactions.filter.date.label': { en: 'Date', zh: '日期' },
});

/**
 * Merges these keys into the shared Texts interface.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
