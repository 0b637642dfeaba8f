/*
 * Defines the English and Chinese texts for joining a campaign; the pages import it for its effect
 * alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.cumulativeCampaign.join': { en: 'Join now', zh: '立即登記' },
  'cards.cumulativeCampaign.joined': { en: 'You’ve joined', zh: '已登記' },
  'cards.cumulativeCampaign.enrolled.title': { en: 'You’re in', zh: '登記成功' },
  'cards.cumulativeCampaign.enrolled.description': {
    en: 'Every card purchase counts from now on. Follow it in Rewards.',
    zh: '由現在起每次簽賬均計算在內，你可在「獎賞」查看進度。',
  },
});

/**
 * Merges these keys into the shared Texts type, so the compiler knows them.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
