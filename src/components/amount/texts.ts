/*
 * Words the reward units shown behind an amount, and a pattern that keeps an amount and its
 * currency on one line.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * `getUnit` appends `.one` to a unit's key for an amount of 1 or -1, so both forms must exist.
 */
const texts = defineTexts({
  'common.amount.unit.miles': { en: 'miles', zh: '里數' },
  'common.amount.unit.miles.one': { en: 'mile', zh: '里數' },
  'common.amount.unit.points': { en: 'points', zh: '積分' },
  'common.amount.unit.points.one': { en: 'point', zh: '積分' },
  'common.amount.withCurrency': { en: '{amount}\u00a0{currency}', zh: '{amount}\u00a0{currency}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
