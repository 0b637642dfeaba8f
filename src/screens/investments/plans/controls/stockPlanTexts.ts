/*
 * Defines the texts for a stock plan's minimum amount and monthly schedule in English and Chinese,
 * and adds their keys to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.stockRecurringOrder.minimumOrder': {
    en: 'From {minAmount} {currency}',
    zh: '最低 {minAmount} {currency}',
  },
  'investments.stockRecurringOrder.frequency.label': { en: 'Monthly, {days}', zh: '每月 {days}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
