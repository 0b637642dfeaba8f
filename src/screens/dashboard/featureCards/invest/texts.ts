/*
 * Defines the investment card's name and its call to start, in English and Chinese, and adds their
 * keys to the shared Texts type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.dashboard.invest.cardName': { en: 'Investments', zh: '投資' },
  'investments.dashboard.invest.start': { en: 'Start investing', zh: '開始投資' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
