/*
 * Defines the status words on campaign cards; modules that show them import this one for its
 * effect.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.rewards.hub.campaign.completed': { en: 'Completed', zh: '已完成' },
  'discover.rewards.campaigns.enrolment.join': { en: 'Join', zh: '登記' },
  'discover.rewards.campaigns.enrolment.completed': { en: 'Completed', zh: '已完成' },
  'discover.rewards.campaigns.enrolment.failed': { en: 'Ended', zh: '已結束' },
});

/**
 * Merges these keys into the shared `Texts` interface, so that the compiler knows them.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
