/*
 * Defines the labels of the account detail actions and the interest card in English and Chinese.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.detail.action.move': { en: 'Move money', zh: '戶口互轉' },
  'accounts.detail.action.timeDeposit': { en: 'Time deposit', zh: '定期存款' },
  'accounts.detail.action.information': { en: 'Details', zh: '戶口資料' },

  'accounts.detail.interest.earned': { en: 'Interest earned this month', zh: '本月已賺取利息' },
  'accounts.detail.interest.rate': { en: 'Base rate up to {rate} p.a.', zh: '基本年利率高達 {rate}' },
  'accounts.detail.interest.seeRates': { en: 'See rates', zh: '查看利率' },
});

/**
 * Merges the keys into the shared `Texts` interface, so a key added above is typed without a
 * second list.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
