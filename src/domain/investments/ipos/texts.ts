/*
 * Defines the wording that shows a quantity of new shares together with its lots.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.ipo.field.quantity.formatter': { en: '{shares} shares (lots: {lots})', zh: '{shares} 股（{lots} 手）' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
