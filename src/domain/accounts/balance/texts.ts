/*
 * Defines the English and Chinese wording of the balance title, its eye button and the total
 * assets tooltip, and adds the keys to the app's text types.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.general.liveBalance.totalAsset': { en: 'Total assets', zh: '總資產' },
  'accounts.general.liveBalance.totalBalance': { en: 'Total balance', zh: '總結餘' },
  'accounts.general.liveBalance.hide': { en: 'Hide balances', zh: '隱藏結餘' },
  'accounts.general.liveBalance.show': { en: 'Show balances', zh: '顯示結餘' },
  'accounts.general.liveBalance.totalAsset.tooltip.title': { en: 'What are total assets?', zh: '甚麼是總資產？' },
  'accounts.general.liveBalance.totalAsset.tooltip.description': {
    en: 'Your total balance plus your investments. Foreign currencies are counted in HKD at the latest rates.',
    zh: '即你的總結餘加上投資。外幣按最新匯率折算為港元。',
  },
  'accounts.general.liveBalance.totalAsset.tooltip.btn': { en: 'Got it', zh: '知道了' },
});

/**
 * Derived from the object above, so the compiler knows a new entry without a second list to
 * maintain.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
