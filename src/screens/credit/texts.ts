/*
 * Defines the credit texts in English and Chinese and merges their keys into the shared Texts
 * type. Placeholders such as {days} need the same spelling in both languages, since either one may
 * be filled.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.credit.due.overdue': { en: '{days} days overdue', zh: '已逾期 {days} 日' },
  'lending.credit.due.overdueOneDay': { en: '{days} day overdue', zh: '已逾期 {days} 日' },
  'lending.hub.splitStatement.title': { en: 'Split your statement', zh: '月結單分期' },
  'lending.hub.splitStatement.description': {
    en: 'Pay this statement in monthly instalments',
    zh: '按月攤還今期月結單結欠',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
