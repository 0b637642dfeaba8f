/*
 * Holds the English and Chinese texts for the days left in a campaign; one day has a key of its
 * own because the English plural would read wrong.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.rewards.hub.campaign.daysLeft': { en: '{count} days left', zh: '尚餘 {count} 日' },
  'discover.rewards.hub.campaign.daysLeft.one': { en: '1 day left', zh: '尚餘 1 日' },
  'discover.rewards.hub.campaign.daysLeft.onGoing': { en: 'Ongoing', zh: '持續進行' },
  'cards.zephyr.reward.spendingProgress.lastDay': { en: 'Last day', zh: '最後一日' },
  'cards.zephyr.reward.spendingProgress.completed': { en: 'Ended', zh: '已結束' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
