/*
 * Defines the word for one share and for several; Chinese uses the same for both.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.common.shareUnit': { en: 'shares', zh: '股' },
  'investments.common.shareUnit.one': { en: 'share', zh: '股' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
