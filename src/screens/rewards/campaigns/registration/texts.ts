import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.rewards.campaigns.registration.success.title': { en: 'You’re in', zh: '登記成功' },
  'discover.rewards.campaigns.registration.success.subtitle': {
    en: 'What you buy by card from now on counts. Follow your progress in Rewards.',
    zh: '由現在起的簽賬即計算在內，你可在「獎賞」查看進度。',
  },
  'discover.rewards.campaigns.registration.success.cta': { en: 'Got it', zh: '知道了' },
  'rewards.joinByCode.title': { en: 'Join with a code', zh: '以推廣碼登記' },
  'rewards.joinByCode.description': {
    en: 'Got a code from us, a shop or an event? Enter it to join the campaign behind it.',
    zh: '從我們或商戶取得推廣碼？輸入即可參加相關推廣。',
  },
  'rewards.joinByCode.label': { en: 'Campaign code', zh: '推廣碼' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
