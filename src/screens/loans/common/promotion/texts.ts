/*
 * Defines the English and Chinese wording for the cash reward banner, drawer and table, and adds
 * its keys to the app's text types. The components import this module for its effect alone, so the
 * definitions are in place before a key is looked up.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The names in braces must match the parameters that callers pass, in both languages: amount,
 * rate, min and max.
 */
const texts = defineTexts({
  'loanOnCard.cashLoc.calculator.cashLoanPromotionBanner.adjustAmount.title': {
    en: 'Some cash loans come with a cash reward',
    zh: '部分現金貸款可獲現金獎賞',
  },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.title': { en: 'Cash reward', zh: '現金獎賞' },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.yourReward': { en: 'Your reward', zh: '你的獎賞' },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.rateDiscount': {
    en: 'And up to {rate} off your rate',
    zh: '另享利率折扣高達 {rate}',
  },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.loanAmountColumnTitle': { en: 'Loan amount', zh: '貸款額' },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.cashRewardColumnTitle': { en: 'Cash reward', zh: '現金獎賞' },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.from': { en: 'From {amount}', zh: '{amount} 起' },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.tenors': {
    en: '{min} to {max} months',
    zh: '{min} 至 {max} 個月',
  },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.disclaimer': {
    en: 'We pay the reward into your main account together with the loan. A larger or longer loan can cost more in interest than its reward.',
    zh: '獎賞會連同貸款存入你的主要戶口。增加貸款額或延長還款期，多付的利息或會高於獎賞。',
  },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.terms': { en: 'Reward terms', zh: '獎賞條款' },
});

/**
 * Merges the keys into the shared Texts interface. This exists for the type checker only and
 * leaves nothing at runtime.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
