/*
 * Defines the error card's fallback title in both languages and types its key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.error.card': { en: 'We couldn’t load this', zh: '暫時未能載入' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
