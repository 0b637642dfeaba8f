/*
 * Holds the captions of the average and the total in English and Chinese, and types their keys.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insights.categories.detail.average': { en: 'Monthly average', zh: '每月平均' },
  'insights.categories.detail.past12Months': { en: 'Total of 12 months', zh: '12 個月合計' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
