import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.loanAccountListItem.type.cash': { en: 'Cash loan', zh: '現金貸款' },
  'lending.loanAccountListItem.type.balanceTransfer': { en: 'Balance transfer', zh: '結餘轉戶' },
  'lending.loanAccountListItem.type.splitStatement': { en: 'Split statement', zh: '月結單分期' },
  'lending.loanAccountListItem.type.splitPurchase': { en: 'Split purchase', zh: '簽賬分期' },
  'lending.loanAccountListItem.type.merchantInstalment': { en: 'Merchant instalments', zh: '商戶分期' },
  'lending.loanAccountListItem.type.debtReliefPlan': { en: 'Debt relief plan', zh: '債務紓緩計劃' },
  'lending.loanAccountListItem.type.balanceConsolidation': { en: 'Debt consolidation', zh: '清卡數貸款' },
  'lending.loanAccountListItem.type.instalmentLoan': { en: 'Instalment loan', zh: '分期貸款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
