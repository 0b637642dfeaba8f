/*
 * Defines the bilingual label for the button that opens the same-name transfer limit.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.sameNameTransfer.see': { en: 'See my limit', zh: '查看限額' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
