/*
 * Defines the payroll card's texts in both languages and adds their keys to the shared Texts type.
 * The month texts open with the currency code, so they read on from an amount.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.dashboard.payrollCard.salary': { en: 'Salary', zh: '薪金' },
  'dashboard.payrollCard.thisMonth': { en: 'HKD this month', zh: 'HKD，本月' },
  'dashboard.payrollCard.lastMonth': { en: 'HKD last month', zh: 'HKD，上月' },
  'dashboard.payrollCard.next': { en: 'Make it work for you', zh: '善用你的薪金' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
