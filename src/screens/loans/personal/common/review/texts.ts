/*
 * Holds the English and Chinese wording for a loan's figures and for the sections of the
 * application's confirmation. The wording is not exported: pages import the module for its effect
 * and then ask `useTranslation` for a key. Several pages that ask the questions borrow these
 * labels too, among them the rent field, the marital status and dependants headings, and the
 * amount and term rows. A change of wording here therefore shows in those places as well.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Keys are an interface of their own: the part after `personalLoan.maritalStatus.` is filled in
 * from a `MaritalStatus` value, so renaming one of those four breaks the list of choices.
 * `{tenor}` is a slot that the caller fills, so a tenor of 24 reads "24 months", and both
 * languages must keep the slot.
 */
const texts = defineTexts({
  'personalLoan.figures.amount': { en: 'Loan amount', zh: '貸款額' },
  'personalLoan.figures.tenor': { en: 'Term', zh: '還款期' },
  'personalLoan.figures.months': { en: '{tenor} months', zh: '{tenor} 個月' },
  'personalLoan.figures.monthly': { en: 'Monthly repayment', zh: '每月還款額' },
  'personalLoan.figures.rate': { en: 'Monthly flat rate', zh: '每月平息' },
  'personalLoan.figures.rate.info': {
    en: 'Each month’s interest is this share of the amount that you borrow. It stays the same for the whole term.',
    zh: '每月利息按貸款額的這個百分比計算，整個還款期內維持不變。',
  },
  'personalLoan.figures.apr': { en: 'APR', zh: '實際年利率' },
  'personalLoan.figures.apr.info': {
    en: 'The annualised percentage rate is the yearly cost of the loan, with all interest and fees. Use it to compare loans.',
    zh: '實際年利率是包括所有利息及費用的全年借貸成本，可用作比較不同貸款。',
  },
  'personalLoan.figures.fee': { en: 'Handling fee', zh: '手續費' },
  'personalLoan.figures.total': { en: 'Total repayment', zh: '總還款額' },
  'personalLoan.application.confirmation.sections.loanPurpose.title': { en: 'Loan purpose', zh: '貸款用途' },
  'personalLoan.application.confirmation.sections.office.title': { en: 'Office', zh: '辦公室資料' },
  'personalLoan.application.confirmation.sections.office.address': { en: 'Address', zh: '地址' },
  'personalLoan.application.confirmation.sections.office.number': { en: 'Phone number', zh: '電話號碼' },
  'personalLoan.application.confirmation.sections.debtDeclare.title': { en: 'Debts and expenses', zh: '債務及開支' },
  'personalLoan.application.confirmation.sections.debtDeclare.secured': {
    en: 'Secured debts, each month',
    zh: '有抵押債務每月還款額',
  },
  'personalLoan.application.confirmation.sections.debtDeclare.unsecured': {
    en: 'Unsecured debts, each month',
    zh: '無抵押債務每月還款額',
  },
  'personalLoan.application.confirmation.sections.debtDeclare.totalMonthly': {
    en: 'Unsecured debts, total owed',
    zh: '無抵押債務總結欠',
  },
  'personalLoan.application.confirmation.sections.debtDeclare.rental': { en: 'Rent, each month', zh: '每月租金' },
  'personalLoan.application.confirmation.sections.other.title': { en: 'About you', zh: '其他資料' },
  'personalLoan.application.confirmation.sections.other.maritalStatus': { en: 'Marital status', zh: '婚姻狀況' },
  'personalLoan.application.confirmation.sections.other.numOfDependents': { en: 'Dependants', zh: '受養人數目' },
  'personalLoan.maritalStatus.SINGLE': { en: 'Single', zh: '單身' },
  'personalLoan.maritalStatus.MARRIED': { en: 'Married', zh: '已婚' },
  'personalLoan.maritalStatus.DIVORCED_OR_SEPARATED': { en: 'Divorced or separated', zh: '離婚或分居' },
  'personalLoan.maritalStatus.UNKNOWN': { en: 'Prefer not to say', zh: '不想透露' },
});

/**
 * Merges the keys above into the shared `Texts` type. This happens at compile time only, so a page
 * still has to import the module for the definitions to run.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
