/*
 * Defines the texts of the campaign progress screen: its title, filter labels, empty state and
 * loading error.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'rewards.progress.title': { en: 'My campaigns', zh: '我的推廣' },
  'discover.rewards.hub.progress.ongoing': { en: 'Ongoing', zh: '進行中' },
  'discover.rewards.hub.progress.completed': { en: 'Ended', zh: '已結束' },
  'discover.rewards.progress.screen.completed.empty': {
    en: 'Your campaigns will show up here',
    zh: '你的推廣會在此顯示',
  },
  'discover.rewards.hub.error.loadProgress': {
    en: 'We couldn’t load your progress',
    zh: '未能載入你的進度',
  },
});

/**
 * Adds the keys to the shared `Texts` type; the definition itself runs when this module is
 * imported.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
