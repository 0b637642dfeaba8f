/*
 * Registers the label that names a basket by its theme, filled in through {themeName}.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.assetBasket.order.basketName.themeLabel': { en: '{themeName} basket', zh: '「{themeName}」組合' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
