/*
 * Holds the English and Chinese texts for a refused sign-up: one popup title and the reasons below
 * it. `getRefusalText` builds the keys ending in `wrong` and `unusable` from the kind of refusal,
 * so renaming them breaks that link.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'rewards.joinCampaign.refused.title': { en: 'We couldn’t sign you up', zh: '未能登記' },
  'rewards.joinByCode.refused.wrong': {
    en: 'We don’t know this code. Check it for typos.',
    zh: '找不到此推廣碼，請檢查有否輸入錯誤。',
  },
  'rewards.joinByCode.refused.unusable': {
    en: 'This code can’t be used at the moment.',
    zh: '此推廣碼暫時未能使用。',
  },
  'rewards.joinByCode.refused.joined': { en: 'You’ve already joined with this code.', zh: '你已使用此推廣碼登記。' },
  'rewards.joinByCode.refused.newCustomers': {
    en: 'This code is for people who are new to Kiv.',
    zh: '此推廣碼只適用於 Kiv 新客戶。',
  },
  'rewards.joinByCode.refused.notRunning': {
    en: 'The campaign behind this code isn’t running.',
    zh: '此推廣碼所屬的推廣目前並未進行。',
  },
  'rewards.joinByCode.refused.full': { en: 'All places in this campaign are taken.', zh: '此推廣名額已滿。' },
});

/**
 * Merges these keys into the shared `Texts` interface.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
