/*
 * Registers the wording of the cash loan's introduction, title and success page in English and
 * Chinese; importing the module is enough to make it known.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Placeholders such as {min} and {max} are filled in by name, so both languages must spell them
 * alike.
 */
const texts = defineTexts({
  'loanOnCard.cashLoc.title': { en: 'Cash loan', zh: '現金貸款' },
  'loanOnCard.cashLoc.intro.title': { en: 'Cash in minutes', zh: '現金數分鐘到手' },
  'loanOnCard.cashLoc.intro.description': {
    en: 'Borrow on Kiv Credit, and repay in equal monthly instalments.',
    zh: '透過 Kiv 信貸借款，每月定額還款。',
  },
  'loanOnCard.cashLoc.intro.amount': {
    en: 'Up to {amount}, straight into your main account',
    zh: '高達 {amount}，直接存入主要戶口',
  },
  'loanOnCard.cashLoc.intro.anyAmount': { en: 'Straight into your main account', zh: '直接存入主要戶口' },
  'loanOnCard.cashLoc.intro.tenor': { en: 'Repay over {min} to {max} months', zh: '還款期 {min} 至 {max} 個月' },
  'loanOnCard.cashLoc.intro.rate': { en: 'A fixed rate, and no handling fee', zh: '固定利率，免手續費' },
  'loanOnCard.cashLoc.intro.start': { en: 'See my rate', zh: '查看我的利率' },
  'loanOnCard.cashLoc.intro.warning': {
    en: 'To borrow or not to borrow? Borrow only if you can repay!',
    zh: '借定唔借？還得到先好借！',
  },
  'loanOnCard.cashLoc.success.title': { en: 'The money is in your account', zh: '款項已存入你的戶口' },
});

/**
 * Merges these keys into the shared Texts interface, so that the type checker knows them along
 * with those of other modules.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
