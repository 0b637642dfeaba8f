import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.rewards.campaigns.enrolment.joined': { en: 'Joined', zh: '已登記' },
  'discover.rewards.campaigns.enrolment.noQuota': { en: 'Full', zh: '名額已滿' },
  'rewards.joinByCode.join': { en: 'Join', zh: '登記' },
  'cards.cvp3.intro.cta': { en: 'Choose my reward', zh: '選擇獎賞' },
  'cards.cvp3.spendingReward.none.description': {
    en: 'Choose cashback or Zephyr miles, and your next purchase counts.',
    zh: '選擇現金回贈或 Zephyr 里數，下一次簽賬即開始計算。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
