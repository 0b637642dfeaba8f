import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.groupedCampaigns.screen.hint': { en: 'Join by', zh: '登記截止：' },
  'discover.groupedCampaigns.screen.hint.withGradient': { en: '{date}', zh: '{date}' },
  'rewards.groupedCampaigns.empty': { en: 'These campaigns are no longer on', zh: '此推廣已結束' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
