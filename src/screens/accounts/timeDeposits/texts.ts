/*
 * Defines the English and Chinese wording shared by the time deposit screens and adds its keys to
 * the Texts interface. A caller must pass parameters named exactly like the placeholders, such as
 * rate for {rate}.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.timeDeposit.maximumCountReached.title': { en: 'You’ve reached the limit', zh: '定期存款數目已達上限' },
  'accounts.timeDeposit.maximumCountReached.description': {
    en: 'You can hold up to {maxTimeDeposits} time deposits at once. You can open another when one has ended.',
    zh: '你最多可同時持有 {maxTimeDeposits} 筆定期存款。其中一筆結束後，便可再開立。',
  },
  'accounts.timeDeposit.autoRenew.view': { en: 'View', zh: '查看' },
  'accounts.timeDeposit.ratePerYear': { en: '{rate} p.a.', zh: '年利率 {rate}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
