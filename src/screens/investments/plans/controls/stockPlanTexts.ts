import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.stockRecurringOrder.minimumOrder': {
    en: 'From {minAmount} {currency}',
    zh: '最低 {minAmount} {currency}',
  },
  'investments.stockRecurringOrder.frequency.label': { en: 'Monthly, {days}', zh: '每月 {days}' },
  'investments.order.frequency.modal.title': { en: 'When should it buy?', zh: '每月何時買入？' },
  'investments.order.frequency.modal.footerDescription': {
    en: 'If the market is closed that day, we buy on the next trading day. In shorter months, the last day counts.',
    zh: '如當日休市，將順延至下一個交易日買入；較短的月份以月底為準。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
