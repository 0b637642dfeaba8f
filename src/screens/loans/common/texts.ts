import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'loanOnCard.months': { en: '{tenor} months', zh: '{tenor} 個月' },
  'loanOnCard.tenor': { en: 'Term', zh: '還款期' },
  'loanOnCard.loanAmount': { en: 'Loan amount', zh: '貸款額' },
  'loanOnCard.montlyPayment': { en: 'Monthly repayment', zh: '每月還款額' },
  'loanOnCard.apr': { en: 'APR', zh: '實際年利率' },
  'loanOnCard.totalRepayment': { en: 'Total repayment', zh: '總還款額' },
  'loanOnCard.keyFactStatement': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'loanOnCard.instalment.note': {
    en: 'Each instalment is charged to **Kiv Credit** and appears on your statement, where it is part of the **minimum payment** in full.\n\nThe last instalment may differ by a few cents. A one-time fee, if there is one, comes with the first.',
    zh: '每期還款會記入 **Kiv 信貸**並列於月結單，全數計入**最低還款額**。\n\n最後一期的金額或會有少許差別。如有一次性手續費，會於第一期收取。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
