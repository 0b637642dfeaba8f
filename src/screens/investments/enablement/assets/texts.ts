/*
 * Holds the English and Chinese texts for the asset enablement screens and adds their keys to the
 * shared Texts type. The screens import the module without taking anything from it, and look the
 * texts up by key through useTranslation.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together at run time from parts such as start, submitted.module, questions and
 * virtualAssets, so a search for the full key does not find every use. The minutes placeholder has
 * to keep its name in both languages, because the start screen fills it in by that name.
 */
const texts = defineTexts({
  'investments.assetEnablement.title': { en: 'Enable products', zh: '啟用產品' },
  'investments.assetEnablement.start.title': { en: 'Open up more of the market', zh: '探索更多投資產品' },
  'investments.assetEnablement.start.description': {
    en: 'You answer what is missing and read how the products work. It takes about {minutes} minutes.',
    zh: '你只需補充尚欠的資料並閱讀產品說明，約需 {minutes} 分鐘。',
  },
  'investments.assetEnablement.start.questions.title': { en: 'First, a few questions', zh: '首先，請回答幾條問題' },
  'investments.assetEnablement.start.questions.description': {
    en: 'Your answers decide whether funds suit you.',
    zh: '你的答案會決定基金是否適合你。',
  },
  'investments.assetEnablement.start.virtualAssets.title': {
    en: 'Virtual assets have steps of their own',
    zh: '虛擬資產設有獨立步驟',
  },
  'investments.assetEnablement.start.virtualAssets.description': {
    en: 'We take you through them now. If you chose other products too, enable those in your profile afterwards.',
    zh: '我們現在先帶你完成這些步驟。如你亦選擇了其他產品，請其後在投資概況中啟用。',
  },
  'investments.assetEnablement.submitted.title': { en: 'You’re all set', zh: '設定完成' },
  'investments.assetEnablement.submitted.description': {
    en: 'Invest only what you could afford to lose.',
    zh: '請只以可承受損失的資金投資。',
  },
  'investments.assetEnablement.submitted.cta': { en: 'See my profile', zh: '查看投資概況' },
  'investments.assetEnablement.submitted.module.title': { en: 'Your products', zh: '你的產品' },
  'investments.assetEnablement.submitted.failed': {
    en: 'Not enabled. Please try again later.',
    zh: '未能啟用，請稍後再試。',
  },
  'investments.assetEnablement.submitted.enabled': { en: 'Ready to trade', zh: '現可買賣' },
});

/**
 * Interface merging adds these keys to those that other modules declare, and does not replace
 * them.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
