import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'personalLoan.autopayMethodType.CASA': { en: 'Main account', zh: '主要戶口' },
  'personalLoan.autopayMethodType.DIRECT_DEBIT': { en: 'Direct debit', zh: '直接扣賬' },
  'personalLoan.autopayMethodType.fallback': { en: '-', zh: '-' },
  'personalLoan.loanDetails.section.repayment.method.label': { en: 'Paid by', zh: '還款方式' },
  'personalLoan.loanDetails.section.repayment.bankName.label': { en: 'Bank', zh: '銀行' },
  'personalLoan.loanDetails.section.repayment.bankName.kivBank': { en: 'Kiv Bank', zh: 'Kiv Bank' },
  'personalLoan.loanDetails.section.repayment.bankName.fallback': { en: '-', zh: '-' },
  'personalLoan.loanDetails.section.repayment.accountNo.label': { en: 'Account', zh: '戶口號碼' },
  'personalLoan.loanDetails.section.repayment.accountNo.fallback': { en: '-', zh: '-' },
  'personalLoan.loanDetails.section.repayment.dueBy.label': { en: 'Next due', zh: '下期到期日' },
  'personalLoan.loanDetails.section.repayment.amount.label': { en: 'Next instalment', zh: '下期還款額' },
  'personalLoan.autopay.section': { en: 'Autopay', zh: '自動還款' },
  'personalLoan.autopay.change': { en: 'Change autopay', zh: '更改自動還款' },
  'personalLoan.autopay.stopped': {
    en: 'This autopay isn’t running. Switch to your main account so that you don’t miss a repayment.',
    zh: '此自動還款現未生效。請改用主要戶口，以免錯過還款。',
  },
  'personalLoan.autopay.edit.title': { en: 'Repay from your main account', zh: '以主要戶口還款' },
  'personalLoan.autopay.edit.description': {
    en: 'We take each instalment on its due date.',
    zh: '我們會在每期到期日自動扣款。',
  },
  'personalLoan.autopay.edit.current': { en: 'Now', zh: '現時' },
  'personalLoan.autopay.edit.next': { en: 'From now on', zh: '更改為' },
  'personalLoan.autopay.edit.note': {
    en: 'Anything overdue is taken within a day. To go back to another bank, you would need to call us.',
    zh: '逾期款項會在一日內扣取。如要改回其他銀行，須致電我們辦理。',
  },
  'personalLoan.autopay.edit.confirm': { en: 'Use my main account', zh: '改用主要戶口' },
  'personalLoan.autopay.edit.failed': {
    en: 'We couldn’t change your autopay. Please try again.',
    zh: '未能更改自動還款，請再試一次。',
  },
  'personalLoan.autopay.done.title': { en: 'Autopay changed', zh: '已更改自動還款' },
  'personalLoan.autopay.done.description': {
    en: 'Keep enough in your main account on each due date.',
    zh: '請確保主要戶口在每期到期日有足夠結餘。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
