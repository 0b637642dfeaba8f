/*
 * Holds the English and Chinese texts of the activity card and of empty lists, and adds their keys
 * to the app's shared text type. ActivityListEmptyView builds four of these keys from a prefix, so
 * renaming one means changing it there too.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.activityCard.title': { en: 'Recent activity', zh: '最近交易' },
  'transactions.activityCard.empty': { en: 'Money in and out will show here.', zh: '你的收支紀錄會在這裏顯示。' },
  'transactions.general.noTransactions.title': { en: 'No activity yet', zh: '暫時沒有交易' },
  'transactions.general.noTransactions.description': {
    en: 'Money in and out will show here.',
    zh: '你的收支紀錄會在這裏顯示。',
  },
  'transactions.filter.results.noTransactions.title': { en: 'Nothing matches', zh: '找不到相符的交易' },
  'transactions.filter.results.noTransactions.description': {
    en: 'Try another word, or fewer filters.',
    zh: '請試用其他字眼，或減少篩選條件。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
