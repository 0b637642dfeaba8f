/*
 * Defines the calculator's wording in English and Chinese, and makes its keys known to the type
 * checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.calculator.plus': { en: 'Plus', zh: '加' },
  'common.calculator.minus': { en: 'Minus', zh: '減' },
  'common.calculator.times': { en: 'Times', zh: '乘' },
  'common.calculator.dividedBy': { en: 'Divided by', zh: '除' },
  'common.calculator.delete': { en: 'Delete', zh: '刪除' },
  'common.calculator.maximum': { en: 'Up to {amount}', zh: '上限 {amount}' },
  'common.calculator.overMaximum': { en: 'Can’t be more than {amount}', zh: '不可超過 {amount}' },
  'common.calculator.setMax': { en: 'Use maximum', zh: '輸入上限' },
});

/**
 * Adds the keys above to the shared `Texts` interface, so their names and the definitions cannot
 * drift apart.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
