/*
 * Holds the English and Chinese texts for splitting a statement, from the introduction to the
 * success page, and adds their keys to the app-wide `Texts` type. Some keys end in a value of
 * `SplitStatementType`, and their placeholders `{amount}` and `{date}` have the names of the
 * `values` that `describeSplit` returns.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Both languages need the same placeholders under a key, or one of them loses a figure. Renaming a
 * `SplitStatementType` value or a placeholder means changing these keys and `describeSplit`
 * together. The minimum of 1,000 HKD is written out in both languages, so it doesn't follow a
 * limit that changes elsewhere.
 */
const texts = defineTexts({
  'loanOnCard.splitStatement.title': { en: 'Split statement', zh: '月結單分期' },
  'loanOnCard.splitStatement.nothing.title': { en: 'No statement to split right now', zh: '暫時沒有可分期的月結單' },
  'loanOnCard.splitStatement.nothing.description': {
    en: 'You can split each statement once, until its due date, if at least 1,000 HKD of its purchases is unpaid. An overdue repayment has to be paid first.',
    zh: '每張月結單可於到期還款日或之前分期一次，未還簽賬須達 1,000 HKD。如有逾期還款，請先繳付。',
  },
  'loanOnCard.splitStatement.intro.title': { en: 'Spread this statement', zh: '月結單輕鬆分期' },
  'loanOnCard.splitStatement.intro.description': {
    en: 'Turn all or part of it into equal monthly instalments, at a fixed rate.',
    zh: '將全部或部分結欠轉為每月定額還款，利率固定。',
  },
  'loanOnCard.splitStatement.eligible.title': { en: 'You can split up to', zh: '你最多可分期' },
  'loanOnCard.splitStatement.eligible.SPLIT_BALANCE': {
    en: 'That’s all that is left of your statement, which is due on {date}.',
    zh: '這是月結單的全部餘額，到期還款日為 {date}。',
  },
  'loanOnCard.splitStatement.eligible.SPLIT_AND_REPAY': {
    en: 'Instalments, interest and fees can’t be split, so {amount} stays due on {date}.',
    zh: '分期款項、利息及費用不可分期，因此 {amount} 仍須於 {date}或之前繳付。',
  },
  'loanOnCard.splitStatement.calculator.amount': { en: 'Amount to split', zh: '分期金額' },
  'loanOnCard.splitStatement.rest.SPLIT_BALANCE': {
    en: 'This covers all that is left of your statement.',
    zh: '此分期涵蓋本期月結單的全部餘額。',
  },
  'loanOnCard.splitStatement.rest.SPLIT_AND_REPAY': {
    en: '{amount} of this statement is still to pay by {date}.',
    zh: '本期月結單尚有 {amount} 須於 {date}或之前繳付。',
  },
  'loanOnCard.splitStatement.repayLater.title': { en: 'Repay the rest later?', zh: '稍後才繳付餘額？' },
  'loanOnCard.splitStatement.repayLater.description': {
    en: 'Pay the rest of your statement by its due date, and you pay no interest on it. Otherwise it runs on all that you owe, new spending included.',
    zh: '在到期還款日或之前繳付月結單餘額，即可免息；否則全部結欠均須計息，包括新簽賬。',
  },
  'loanOnCard.splitStatementSuccess.title': { en: 'Your statement is split', zh: '月結單已成功分期' },
  'loanOnCard.splitStatementSuccess.PAY': { en: 'Repay the rest', zh: '繳付餘額' },
  'loanOnCard.splitStatementSuccess.SCHEDULE': { en: 'Review repayments', zh: '查看還款指示' },
  'loanOnCard.splitStatementSuccess.reschedule.title': {
    en: 'Review your repayments later?',
    zh: '稍後才查看還款指示？',
  },
  'loanOnCard.splitStatementSuccess.reschedule.description1': {
    en: 'You have a repayment scheduled. One for a fixed amount stays the same, although less is due now.',
    zh: '你已設定還款指示。即使應繳金額已減少，定額還款仍維持不變。',
  },
  'loanOnCard.splitStatementSuccess.reschedule.description2': {
    en: 'You can change it in Kiv Credit before it runs.',
    zh: '你可在還款前於 Kiv 信貸更改。',
  },
});

/**
 * TypeScript merges this declaration into the module of that name, which is how several files can
 * each add their own keys to one `Texts`.
 */
declare module '#/core/texts/defineTexts' {
  // It has to be an interface, since a type alias can't be merged. The body stays empty because
  // the keys come from `typeof texts`.
  interface Texts extends TextsOf<typeof texts> {}
}
