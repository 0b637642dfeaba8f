import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.statementList.title.CASA': { en: 'Statements', zh: '月結單' },
  'transactions.statementList.title.CREDIT': { en: 'Credit statements', zh: '信貸月結單' },
  'transactions.statementList.empty.title': { en: 'No statements yet', zh: '暫未有月結單' },
  'transactions.statementList.empty.description': {
    en: 'Your first one will be here after the end of your first month.',
    zh: '首份月結單會在第一個月結束後於此提供。',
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
  'lending.statement.amountDue': { en: 'Amount due', zh: '應繳金額' },
  'lending.statement.dueOn': { en: 'Due {date}', zh: '{date}到期' },
  'lending.statement.nothingDue': { en: 'Nothing to pay', zh: '毋須還款' },
  'lending.statement.date': { en: 'Statement date', zh: '月結單日期' },
  'lending.statement.balance': { en: 'Statement balance', zh: '月結單結欠' },
  'lending.statement.paymentsMade': { en: 'Repaid since', zh: '其後已還款' },
  'lending.statement.split': { en: 'Split into instalments', zh: '已轉為分期' },
  'lending.statement.minimum': { en: 'Minimum payment', zh: '最低還款額' },
  'lending.statement.repay': { en: 'Repay', zh: '還款' },
  'lending.statement.latest': { en: 'Latest statement', zh: '最新月結單' },
  'lending.statement.all': { en: 'All statements', zh: '所有月結單' },
  'lending.statement.nextStatementDate.label': { en: 'Next statement', zh: '下期月結單日期' },
  'lending.credit.rules.label': { en: 'Repayment rules', zh: '還款指示' },
  'lending.credit.noRepaymentRule.title': {
    en: 'Set a rule, and never miss a due date.',
    zh: '設定還款指示，不再錯過到期日。',
  },
  'lending.credit.noRepaymentRule.shortTitle': { en: 'No automatic repayment yet', zh: '尚未設定自動還款' },
  'lending.drp.noRepaymentRule.shortTitle': {
    en: 'No automatic repayment for your plan yet',
    zh: '你的計劃尚未設定自動還款',
  },
  'lending.credit.addRepaymentRule': { en: 'Add a repayment rule', zh: '新增還款指示' },
  'lending.credit.addRepaymentRule.description': { en: 'Another day or amount?', zh: '想按其他日子或金額還款？' },
  'lending.credit.addRepaymentRule.title': { en: 'Set up', zh: '設定' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
