/*
 * Registers the English and Chinese texts for the statement screens. Modules that show them import
 * this one for its effect alone, since defineTexts runs on import, and then read the texts by key
 * through useTranslation.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together in the code, so a search for the whole key may find no use:
 * StatementList ends its title and empty description with the account type, and StatementSchedule
 * chooses between credit and drp for the missing repayment rule. The placeholder currentMonth is
 * filled in by the box in the list header and has to keep its name in both languages.
 */
const texts = defineTexts({
  'transactions.statementList.title.CASA': { en: 'Statements', zh: '月結單' },
  'transactions.statementList.title.CREDIT': { en: 'Credit statements', zh: '信貸月結單' },
  'transactions.statementList.empty.title': { en: 'No statements yet', zh: '暫未有月結單' },
  'transactions.statementList.empty.description.CASA': {
    en: 'Once money has come in, you’ll find a statement here after the end of each month.',
    zh: '戶口有款項存入後，每個月結束後便會在此提供月結單。',
  },
  'transactions.statementList.empty.description.CREDIT': {
    en: 'If you’ve used Kiv Credit, you’ll find a statement here after the next statement date.',
    zh: '如你曾使用 Kiv 信貸，下一個月結單日過後便會在此提供月結單。',
  },
  'transactions.statementList.offboardingInsightBox.title': {
    en: 'We’ll post your {currentMonth} statement',
    zh: '我們會郵寄你的 {currentMonth}月結單',
  },
  'transactions.statementList.offboardingInsightBox.description': {
    en: 'Once your account is closed, you can’t open statements here. Save those that you need, and check your mailing address.',
    zh: '戶口結束後，你將不能在此查看月結單。請儲存所需的月結單，並核對通訊地址。',
  },
  'transactions.statementList.offboardingInsightBox.buttonLabel': { en: 'Check address', zh: '核對地址' },
  'lending.statement.date': { en: 'Statement date', zh: '月結單日期' },
  'lending.statement.balance': { en: 'Statement balance', zh: '月結單結欠' },
  'lending.statement.paymentsMade': { en: 'Repaid since', zh: '其後已還款' },
  'lending.statement.split': { en: 'Split into instalments', zh: '已轉為分期' },
  'lending.statement.latest': { en: 'Latest statement', zh: '最新月結單' },
  'lending.statement.all': { en: 'All statements', zh: '所有月結單' },
  'lending.credit.noRepaymentRule.shortTitle': { en: 'No automatic repayment yet', zh: '尚未設定自動還款' },
  'lending.drp.noRepaymentRule.shortTitle': {
    en: 'No automatic repayment for your plan yet',
    zh: '你的計劃尚未設定自動還款',
  },
  'lending.credit.addRepaymentRule.title': { en: 'Set up', zh: '設定' },
});

/**
 * Merges these keys into the shared Texts interface, which makes them known to the type checker.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
