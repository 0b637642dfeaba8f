import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.zephyr.reward.spendingProgress.lastDay': { en: 'Last day', zh: '最後一日' },
  'cards.zephyr.reward.spendingProgress.completed': { en: 'Completed', zh: '已完成' },
  'rewards.progress.stamps': { en: '{earned} of {total} stamps', zh: '{total} 個印花中已獲 {earned} 個' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
