import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dashboard.totalAssets.expand': { en: 'View breakdown', zh: '查看資產分佈' },
  'dashboard.totalAssets.collapse': { en: 'Hide breakdown', zh: '收起資產分佈' },
  'accounts.general.liveBalance.totalAsset.tooltip.title': { en: 'What are total assets?', zh: '甚麼是總資產？' },
  'accounts.general.liveBalance.totalAsset.tooltip.description': {
    en: 'Your total balance plus your investments. Foreign currencies are counted in HKD at the latest rates.',
    zh: '即你的總結餘加上投資。外幣按最新匯率折算為港元。',
  },
  'accounts.general.liveBalance.totalAsset.tooltip.btn': { en: 'Got it', zh: '知道了' },

  'dashboard.totalAssets.accountList': { en: 'Where your money is', zh: '資產分佈' },
  'dashboard.totalAssets.loadFailed': { en: 'This didn’t load', zh: '未能載入' },

  'dashboard.spending.title': { en: 'Spent this month', zh: '本月支出' },
  'dashboard.spending.none': { en: 'No spending yet this month', zh: '本月暫時未有支出' },
  'dashboard.spending.category.BillsUtilities': { en: 'Bills and utilities', zh: '賬單及公用事業' },
  'dashboard.spending.category.Entertainment': { en: 'Entertainment', zh: '娛樂' },
  'dashboard.spending.category.FoodDrinks': { en: 'Food and drinks', zh: '餐飲' },
  'dashboard.spending.category.Groceries': { en: 'Groceries', zh: '雜貨' },
  'dashboard.spending.category.PeerTransfer': { en: 'Transfers', zh: '轉賬' },
  'dashboard.spending.category.Rent': { en: 'Rent', zh: '租金' },
  'dashboard.spending.category.Shopping': { en: 'Shopping', zh: '購物' },
  'dashboard.spending.category.TransportAuto': { en: 'Transport', zh: '交通' },
  'dashboard.spending.category.Wellness': { en: 'Wellness', zh: '健康' },
  'dashboard.spending.otherCategory': { en: 'Other', zh: '其他' },

  'dashboard.cashFlow.title': { en: 'Cash flow', zh: '現金流' },
  'dashboard.cashFlow.moneyIn': { en: 'In this month', zh: '本月收入' },
  'dashboard.cashFlow.moneyOut': { en: 'Out this month', zh: '本月支出' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
