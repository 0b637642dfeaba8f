/*
 * Holds the English and Chinese wording for the live rate and the currency choice, and merges the
 * keys into the shared `Texts` interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.fx.liveRate.label': { en: 'Live rate', zh: '即時匯率' },
  'accounts.fx.liveRate.error': { en: 'The live rate isn’t available.', zh: '未能取得即時匯率。' },
  'accounts.fx.currencies.title': { en: 'What would you like to exchange?', zh: '你想兌換甚麼貨幣？' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
