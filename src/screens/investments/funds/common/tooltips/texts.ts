/*
 * Defines the English and Chinese words of the fund tooltips and adds their keys to the app's text
 * types. FundTooltips imports this module for its effect alone, so that the definitions run before
 * the texts are needed.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together at run time, such as those ending in bcpEnabled, bcpDisabled, title
 * and description. A search for the full key may find no use, so rename them together with the
 * template strings in FundTooltips.
 */
const texts = defineTexts({
  'mutualFunds.trade.service.status.unavailable.title': { en: 'Fund trading is closed', zh: '基金買賣服務暫停' },
  'mutualFunds.trade.service.status.unavailable.description.bcpEnabled': {
    en: 'We’ve paused it to keep things safe. Your funds aren’t affected, and we’ll open again as soon as we can.',
    zh: '為保障服務穩定，我們已暫停基金買賣。你持有的基金不受影響，我們會盡快恢復服務。',
  },
  'mutualFunds.trade.service.status.unavailable.description.bcpDisabled': {
    en: 'We’re doing some maintenance. You can still look around, and trade again soon.',
    zh: '系統正在維護。你仍可瀏覽基金資料，並可於稍後恢復買賣。',
  },
  'mutualFunds.tooltip.specificFundSuspended.fallback.title': {
    en: 'This fund has paused trading',
    zh: '此基金已暫停買賣',
  },
  'mutualFunds.tooltip.specificFundSuspended.fallback.description': {
    en: 'The fund house isn’t taking orders at the moment. Units that you hold stay yours.',
    zh: '基金公司暫停接受指示。你持有的單位不受影響。',
  },
  'mutualFunds.singleFunds.eligibility.upgradeNeeded.title': {
    en: 'One step before your first fund',
    zh: '買入基金前尚欠一步',
  },
  'mutualFunds.singleFunds.eligibility.upgradeNeeded.description': {
    en: 'Answer a few more questions so we know that funds suit you.',
    zh: '請多回答幾條問題，讓我們了解基金是否適合你。',
  },
  'mutualFunds.singleFunds.eligibility.upgradeNeeded.cta': { en: 'Continue', zh: '繼續' },
});

/**
 * Declaration merging: the interface gains these keys at compile time, next to those that other
 * modules add. Nothing of it exists at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
