/*
 * Defines the question put to a customer before a scheduled payment is cancelled, in both
 * languages.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.crossBorder.instruction.cancellation.confirmation.title': {
    en: 'Cancel this scheduled payment?',
    zh: '取消此預設匯款？',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
