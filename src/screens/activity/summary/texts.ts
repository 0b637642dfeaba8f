import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insights.screen.title': { en: 'Insights', zh: '收支分析' },
  'insights.categories.breakdown.spent': { en: 'Spent', zh: '支出' },
  'insights.categories.breakdown.title': { en: 'By category', zh: '按類別' },
  'insights.categories.breakdown.empty.title': { en: 'No spending', zh: '沒有支出' },
  'insights.categories.breakdown.empty.description': {
    en: 'Nothing was spent in this period. Try other months or fewer filters.',
    zh: '這段期間沒有支出。請選擇其他月份，或減少篩選條件。',
  },
  'insights.categories.detail.byCurrency': { en: 'By currency', zh: '按貨幣' },
  'insights.categories.detail.none': { en: 'Nothing in this month.', zh: '這個月沒有紀錄。' },
  'insights.months.previousYear': { en: 'Previous year', zh: '上一年' },
  'insights.months.nextYear': { en: 'Next year', zh: '下一年' },
  'insights.months.untilNow': { en: 'Until now', zh: '至今' },
  'transactions.summaryCategoryCard.earningsCount': {
    en: '{numOfEarnings} received',
    zh: '{numOfEarnings} 筆收入',
  },
  'transactions.cashflowSummary.title': { en: 'Cash flow', zh: '現金流' },
  'transactions.cashflowSummary.subtitle': { en: 'Money in and out, month by month', zh: '每月收入及支出' },
  'transactions.cashflowSummary.moneyIn': { en: 'Money in', zh: '收入' },
  'transactions.cashflowSummary.moneyOut': { en: 'Money out', zh: '支出' },
  'transactions.cashflowSummary.net': { en: 'Net (the line)', zh: '淨額（折線）' },
  'transactions.cashflowSummary.empty': {
    en: 'No money came in or went out in this month.',
    zh: '這個月沒有收入或支出。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
