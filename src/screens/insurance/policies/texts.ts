/*
 * Registers the texts of the policy list, with its empty state, and the slug that the no-claim
 * bonus push opens.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The slug is an identifier and not wording, hence the same value in both languages.
 */
const texts = defineTexts({
  'insurance.notifications.noClaimBonus.slug': { en: 'insurance-no-claim-bonus', zh: 'insurance-no-claim-bonus' },
  'insurance.policyList.title': { en: 'All policies', zh: '所有保單' },
  'insurance.policyList.unsuccessful': { en: 'Applications that didn’t go through', zh: '未成功的申請' },
  'insurance.policyList.empty.title': { en: 'No policies yet', zh: '暫時未有保單' },
  'insurance.policyList.empty.description': {
    en: 'Your policies and their documents will be kept here.',
    zh: '你的保單及相關文件會存放在這裏。',
  },
  'insurance.policyList.empty.cta': { en: 'Explore insurance', zh: '了解保險' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
