/*
 * Registers the captions of the reward steps, with separate wording for an earned scratch card,
 * and adds their keys to Texts.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.rewards.progress.earned': { en: 'Earned', zh: '已獲得' },
  'discover.rewards.scratchCard.progress.earned': { en: 'Received', zh: '已收到' },
  'discover.rewards.progress.next': { en: 'Next', zh: '下一步' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
