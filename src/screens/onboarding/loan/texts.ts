/*
 * Defines the English and Chinese wording of the loan calculator when the module is loaded, and
 * makes its keys known to the type checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The {months} placeholder needs the same name in both languages, as one set of values fills
 * either.
 */
const texts = defineTexts({
  'onboarding.loanEstimation.title': { en: 'How much do you need?', zh: '你想借多少？' },
  'onboarding.loanEstimation.estimateTitle': { en: 'Here’s your estimate', zh: '你的貸款估算' },
  'onboarding.loanEstimation.amount': { en: 'Loan amount', zh: '貸款額' },
  'onboarding.loanEstimation.tenor': { en: 'Repay over', zh: '還款期' },
  'onboarding.loanEstimation.months': { en: '{months} months', zh: '{months} 個月' },
  'onboarding.loanEstimation.loading': { en: 'Working it out', zh: '正在計算' },
  'onboarding.loanEstimation.monthly': { en: 'Monthly repayment', zh: '每月還款額' },
  'onboarding.loanEstimation.flatRate': { en: 'Monthly flat rate', zh: '每月平息' },
  'onboarding.loanEstimation.apr': { en: 'APR', zh: '實際年利率' },
  'onboarding.loanEstimation.total': { en: 'Total repayment', zh: '總還款額' },
  'onboarding.loanEstimation.note': {
    en: 'An estimate, subject to approval. To borrow or not to borrow? Borrow only if you can repay!',
    zh: '估算僅供參考，以最終批核為準。借定唔借？還得到先好借！',
  },
});

/**
 * Merges with the shared interface; the keys are derived from the object above, so no second list
 * is kept.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
