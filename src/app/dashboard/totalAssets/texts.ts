import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dashboard.totalAssets.expand': { en: 'View breakdown', zh: '查看資產分佈' },
  'dashboard.totalAssets.collapse': { en: 'Hide breakdown', zh: '收起資產分佈' },

  'dashboard.totalAssets.accountList': { en: 'Where your money is', zh: '資產分佈' },
  'dashboard.totalAssets.loadFailed': { en: 'We couldn’t load this', zh: '暫時未能載入' },

  'dashboard.spending.title': { en: 'Spent this month', zh: '本月支出' },
  'dashboard.spending.none': { en: 'No spending yet this month', zh: '本月暫時未有支出' },

  'dashboard.cashFlow.title': { en: 'Cash flow', zh: '現金流' },
  'dashboard.cashFlow.moneyIn': { en: 'Money in this month', zh: '本月收入' },
  'dashboard.cashFlow.moneyOut': { en: 'Money out this month', zh: '本月支出' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
