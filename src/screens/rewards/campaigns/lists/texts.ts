import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.groupedCampaigns.screen.hint': { en: 'Join by', zh: '登記截止' },
  'discover.groupedCampaigns.screen.hint.withGradient': { en: '{date}', zh: '{date}' },
  'rewards.mgmCampaigns.title': { en: 'More from your friends', zh: '與朋友同賺' },
  'rewards.mgmCampaigns.description': {
    en: 'Pick a campaign that goes with our referral programme.',
    zh: '選擇一項與推薦計劃並行的推廣。',
  },
  'rewards.postOnboardCampaigns.title': { en: 'A welcome from your friend', zh: '朋友送你的見面禮' },
  'rewards.postOnboardCampaigns.description': {
    en: 'Your code comes with a campaign of your choice. Pick one to start earning.',
    zh: '你的邀請碼附送一項推廣，任你選擇，立即開始賺取獎賞。',
  },
  'rewards.postOnboardCampaigns.later': { en: 'Not now', zh: '稍後再說' },
  'rewards.groupedCampaigns.empty': { en: 'These campaigns are no longer on', zh: '此推廣已結束' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
