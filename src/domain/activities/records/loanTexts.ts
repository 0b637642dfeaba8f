import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.activityList.loCInstalmentCharging.progress': {
    en: '{instalmentNumber} of {totalNumberOfInstalments}',
    zh: '第 {instalmentNumber} / {totalNumberOfInstalments} 期',
  },
  'transactions.activityDetail.loan.view': { en: 'View loan', zh: '查看貸款' },
  'transactions.activityListItem.eligible': { en: 'Pay this in monthly instalments', zh: '這筆簽賬可按月分期' },
  'transactions.activityList.splitPurchase.eligible.button': { en: 'Split', zh: '分期' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
