import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.credit.rules.label': { en: 'Repayment rules', zh: '還款指示' },
  'lending.credit.noRepaymentRule.title': {
    en: 'Set a rule, and never miss a due date.',
    zh: '設定還款指示，不再錯過到期日。',
  },
  'lending.credit.addRepaymentRule': { en: 'Add a repayment rule', zh: '新增還款指示' },
  'lending.credit.addRepaymentRule.description': { en: 'Another day or amount?', zh: '想按其他日子或金額還款？' },
  'lending.credit.rules.monthly': { en: 'Monthly, next on {date}', zh: '每月，下次為 {date}' },
  'lending.credit.rules.status.failed': { en: 'Didn’t go through', zh: '未能還款' },
  'lending.credit.rules.status.broken': { en: 'Choose an account', zh: '請選擇扣賬戶口' },
  'lending.credit.rules.status.pending': { en: 'Processing', zh: '處理中' },
  'lending.credit.rules.status.nothingDue': { en: 'Nothing to pay', zh: '毋須還款' },
  'lending.credit.rules.status.done': { en: 'Completed', zh: '已完成' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
