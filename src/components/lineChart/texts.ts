/*
 * Registers the chart's default accessibility label, and adds its key to the shared type of texts.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lineChart.label': { en: 'Line chart', zh: '走勢圖' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
