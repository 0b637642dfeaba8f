import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.recurringSweepSetting.amount': { en: 'Amount', zh: '金額' },
  'lending.statement.minimumPayment.label': { en: 'Minimum payment', zh: '最低還款額' },
  'lending.statementDetail.accountSummary.statementBalance': { en: 'Statement balance', zh: '月結單結欠' },
  'lending.statementDetail.accountSummary.remainingStatement': { en: 'Rest of the statement', zh: '月結單尚欠金額' },
  'lending.credit.outstandingBalance': { en: 'Outstanding balance', zh: '總結欠' },
  'lending.credit.addRecurringRepaymentRule.aSpecificAmount': { en: 'Another amount', zh: '其他金額' },
  'lending.credit.payment.field.when': { en: 'When', zh: '還款日期' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
