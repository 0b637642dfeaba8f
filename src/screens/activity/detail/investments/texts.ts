/*
 * Registers two investment texts in English and Chinese and adds their keys to the shared Texts
 * type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.va.nameAndSymbol': { en: '{name} ({symbol})', zh: '{name}（{symbol}）' },
  'investments.order.label.timeInForce.gtc': { en: 'Until you cancel it', zh: '取消前有效' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
