import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.filter.accounts.label': { en: 'Accounts', zh: '戶口' },
  'transactions.filter.amount.label': { en: 'Amount', zh: '金額' },
  'transactions.filter.amount.movement': { en: 'Direction', zh: '收支' },
  'transactions.filter.amount.all': { en: 'All', zh: '全部' },
  'transactions.filter.amount.in': { en: 'Money in', zh: '收入' },
  'transactions.filter.amount.out': { en: 'Money out', zh: '支出' },
  'transactions.filter.amount.currency': { en: 'Currency', zh: '貨幣' },
  'transactions.filter.amount.range': { en: 'Range', zh: '金額範圍' },
  'transactions.filter.amount.min': { en: 'From', zh: '最低' },
  'transactions.filter.amount.max': { en: 'Up to', zh: '最高' },
  'transactions.filter.amount.clear': { en: 'Clear amounts', zh: '清除金額' },
  'transactions.filter.amount.minAboveMax': {
    en: 'The first amount can’t be more than the second.',
    zh: '最低金額不可高於最高金額。',
  },
  'transactions.filter.categories.label': { en: 'Categories', zh: '類別' },
  'transactions.filter.status.label': { en: 'Status', zh: '狀態' },
  'transactions.filter.reset': { en: 'Reset', zh: '重設' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
