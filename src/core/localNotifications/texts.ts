import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.pushNotification.resumeOnboarding.title': { en: 'You’re nearly there', zh: '只差幾步' },
  'onboarding.pushNotification.resumeOnboarding.body': {
    en: 'Finish your application and start banking with Kiv.',
    zh: '完成申請，即可開始使用 Kiv。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
