import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.status.notAvailable.title': { en: 'Not available yet', zh: '暫未提供' },
  'onboarding.status.notAvailable.description': {
    en: 'You can’t open an account in this version of the app yet.',
    zh: '此版本暫未支援開立戶口。',
  },
  'onboarding.status.underReview.title': { en: 'We’re reviewing your application', zh: '我們正在審核你的申請' },
  'onboarding.status.underReview.description': {
    en: 'There’s nothing you need to do. We’ll let you know as soon as we’ve decided.',
    zh: '你無需採取任何行動，有結果時我們會立即通知你。',
  },
  'onboarding.status.retry.title': { en: 'We need to check your ID again', zh: '我們需要再次核實你的身份' },
  'onboarding.status.retry.description': {
    en: 'Your application is safe with us, but this version of the app can’t repeat the check yet.',
    zh: '我們已收到你的申請，但此版本暫未支援重新核實身份。',
  },
  'onboarding.status.ineligible.title': { en: 'We can’t offer you an account', zh: '我們未能為你提供戶口' },
  'onboarding.status.ineligible.description': {
    en: 'We’re sorry. Thank you for your interest in Kiv Bank.',
    zh: '很抱歉，感謝你對 Kiv Bank 的支持。',
  },
  'onboarding.status.waiting.title': { en: 'We’re opening your account', zh: '正在為你開立戶口' },
  'onboarding.status.waiting.description': {
    en: 'Your application is approved. This usually takes less than a minute.',
    zh: '你的申請已獲批核，通常一分鐘內即可完成。',
  },
  'onboarding.status.success.title': { en: 'Your account is ready', zh: '你的戶口已開立' },
  'onboarding.status.success.description': {
    en: 'Welcome to Kiv Bank. It’s good to have you.',
    zh: '歡迎加入 Kiv Bank。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
