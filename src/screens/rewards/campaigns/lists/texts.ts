/*
 * Holds the English and Chinese wording for the campaign lists and their hint. Modules that show
 * these texts import this one for its effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Each key needs both languages. Hint fills {date} with a day that is already formatted, so the
 * placeholder must keep its name in both.
 */
const texts = defineTexts({
  'discover.groupedCampaigns.screen.hint': { en: 'Join by', zh: '登記截止' },
  'discover.groupedCampaigns.screen.hint.withGradient': { en: '{date}', zh: '{date}' },
  'rewards.mgmCampaigns.title': { en: 'More from your friends', zh: '與朋友同賺' },
  'rewards.mgmCampaigns.description': {
    en: 'Join these on top of our referral programme.',
    zh: '以下推廣可與推薦計劃同時參加。',
  },
  'rewards.postOnboardCampaigns.title': { en: 'A welcome from your friend', zh: '朋友送你的見面禮' },
  'rewards.postOnboardCampaigns.description': {
    en: 'Your code comes with these campaigns. Join one now, and the others in Rewards.',
    zh: '你的邀請碼附送以下推廣。先登記一項，其他可在「獎賞」登記。',
  },
  'rewards.postOnboardCampaigns.later': { en: 'Not now', zh: '稍後再說' },
  'rewards.groupedCampaigns.empty': { en: 'These campaigns are no longer on', zh: '此推廣已結束' },
});

/**
 * Merges the keys above into the shared Texts interface, so a new entry is typed without a second
 * list.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
