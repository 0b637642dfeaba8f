import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.order.lotSizeTrading': { en: 'Board lot: {lotSize} shares', zh: '每手 {lotSize} 股' },
  'investments.order.fractionalTradingAvailable': { en: 'Fractions of a share available', zh: '可買賣零碎股份' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
