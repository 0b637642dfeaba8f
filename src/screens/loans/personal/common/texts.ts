/*
 * Holds the wording that the personal loan products share: their names, the links to the Key Facts
 * Statement, the menu, and the notices on cooling off and early repayment. As with the review
 * texts, importing the module runs the definitions, and the keys are then used by name.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The three products repeat the same set of keys, with the product's code in the middle, so a new
 * product needs its own name, `kfsText` and `kfsLinkText`. The language entry is crossed over on
 * purpose: it names the language to change to, so English readers see 繁體中文 and Chinese readers see
 * English.
 */
const texts = defineTexts({
  'personalLoan.INSTALMENT_LOAN.name': { en: 'Instalment loan', zh: '分期貸款' },
  'personalLoan.BALANCE_CONSOLIDATION.name': { en: 'Debt consolidation', zh: '清卡數貸款' },
  'personalLoan.DEBT_RELIEF_PLAN.name': { en: 'Debt relief plan', zh: '債務紓緩計劃' },
  'personalLoan.INSTALMENT_LOAN.kfsChip.kfsText': { en: 'Please read the', zh: '請細閱' },
  'personalLoan.INSTALMENT_LOAN.kfsChip.kfsLinkText': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'personalLoan.BALANCE_CONSOLIDATION.kfsChip.kfsText': { en: 'Please read the', zh: '請細閱' },
  'personalLoan.BALANCE_CONSOLIDATION.kfsChip.kfsLinkText': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'personalLoan.DEBT_RELIEF_PLAN.kfsChip.kfsText': { en: 'Please read the', zh: '請細閱' },
  'personalLoan.DEBT_RELIEF_PLAN.kfsChip.kfsLinkText': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'personalLoan.moreMenu.FAQ': { en: 'FAQs', zh: '常見問題' },
  'personalLoan.moreMenu.changeLanguage': { en: '繁體中文', zh: 'English' },
  'personalLoan.application.loanPurpose.title': { en: 'What is the loan for?', zh: '貸款用途是甚麼？' },
  'personalLoan.application.loanPurpose.DEBT_CONSOLIDATION': { en: 'Clearing other debts', zh: '清還其他債務' },
  'personalLoan.application.debts.totalUnsecured': { en: 'Total outstanding', zh: '尚欠總額' },
  'personalLoan.application.confirmation.coolingOffPeriod.title': {
    en: 'Seven days to change your mind',
    zh: '七日冷靜期',
  },
  'personalLoan.application.confirmation.coolingOffPeriod.message': {
    en: 'Contact us within seven days of the payout and repay the principal in full, and we’ll cancel the loan.',
    zh: '貸款發放後七日內聯絡我們並全數清還本金，即可取消貸款。',
  },
  'personalLoan.application.confirmation.earlyRepaymentFeeNotice': {
    en: 'If you repay early in the app, the early repayment fee in the Key Facts Statement applies.',
    zh: '如在應用程式內提早還款，須繳付產品資料概要所列的提早還款手續費。',
  },
  'personalLoan.repaymentSchedule': { en: 'Repayment schedule (PDF)', zh: '還款表（PDF）' },
});

/**
 * Adds these keys to the `Texts` type, next to those that other modules merge in.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
