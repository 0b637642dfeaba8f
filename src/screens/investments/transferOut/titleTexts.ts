import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/** Also for the menu that leads to the flow. */
const texts = defineTexts({
  'investments.stockTransferFlow.title': { en: 'Transfer stocks out', zh: '轉出股票' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
