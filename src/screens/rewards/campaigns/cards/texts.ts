import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.rewards.hub.campaign.completed': { en: 'Completed', zh: '已完成' },
  'discover.rewards.hub.campaign.daysLeft': { en: '{count} days left', zh: '尚餘 {count} 日' },
  'discover.rewards.hub.campaign.daysLeft.one': { en: '1 day left', zh: '尚餘 1 日' },
  'discover.rewards.hub.campaign.daysLeft.onGoing': { en: 'Ongoing', zh: '持續進行' },
  'discover.rewards.campaigns.enrolment.join': { en: 'Join', zh: '登記' },
  'discover.rewards.campaigns.enrolment.joined': { en: 'Joined', zh: '已登記' },
  'discover.rewards.campaigns.enrolment.noQuota': { en: 'Full', zh: '名額已滿' },
  'discover.rewards.campaigns.enrolment.completed': { en: 'Completed', zh: '已完成' },
  'discover.rewards.campaigns.enrolment.failed': { en: 'Ended', zh: '已結束' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
