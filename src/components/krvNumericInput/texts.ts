/*
 * Defines the spoken label of an amount in thousands and adds its key to the `Texts` interface by
 * declaration merging.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.input.inThousands': { en: '{field}, in thousands', zh: '{field}，以千為單位' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
