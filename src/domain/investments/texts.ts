/*
 * Registers the shared investment wording in two languages and adds its keys to the `Texts`
 * interface by declaration merging.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.unknown': { en: 'Unknown', zh: '未能提供' },
  'investments.order.label.timeInForce.day': { en: 'One trading day', zh: '一個交易日' },
  'investments.order.label.timeInForce.gtd': { en: 'Until a date', zh: '有效至指定日期' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
