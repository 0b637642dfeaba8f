import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.dashboard.payrollCard.salary': { en: 'Salary', zh: '薪金' },
  'dashboard.payrollCard.thisMonth': { en: 'This month', zh: '本月' },
  'dashboard.payrollCard.lastMonth': { en: 'Last month', zh: '上月' },
  'dashboard.payrollCard.next': { en: 'Put it to work', zh: '善用薪金' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
