/*
 * Holds the English and Chinese texts for total assets, spending and cash flow, and adds their
 * keys to the app-wide text type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The key is what the code looks up, so renaming one means changing its users as well. Two entries
 * may share a Chinese text and differ in English, as the spending title and the money going out
 * do.
 */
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
  'dashboard.totalAssets.loadFailed': { en: 'We couldn’t load this', zh: '暫時未能載入' },

  'dashboard.spending.title': { en: 'Spent this month', zh: '本月支出' },
  'dashboard.spending.none': { en: 'No spending yet this month', zh: '本月暫時未有支出' },

  'dashboard.cashFlow.title': { en: 'Cash flow', zh: '現金流' },
  'dashboard.cashFlow.moneyIn': { en: 'In this month', zh: '本月收入' },
  'dashboard.cashFlow.moneyOut': { en: 'Out this month', zh: '本月支出' },
});

/**
 * Declaration merging: each texts file extends the same interface.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
