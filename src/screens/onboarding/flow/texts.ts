/*
 * Defines the wording, in English and Chinese, of the signup flow's menu entries, its expiry
 * notice and the question asked before quitting.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.signupFlowScreen.getHelp': { en: 'Get help', zh: '取得協助' },
  'onboarding.signupFlowScreen.continueLater': { en: 'Continue later', zh: '稍後繼續' },
  'onboarding.expired.title': { en: 'Your application timed out', zh: '申請已逾時' },
  'onboarding.expired.message': {
    en: 'Please start again. Once you’ve set a passcode, you can leave and come back at any time.',
    zh: '請重新開始。設定密碼後，你便可隨時離開，稍後繼續。',
  },
  'onboarding.quitAlert.title': { en: 'Quit your application?', zh: '要放棄申請嗎？' },
  'onboarding.quitAlert.message': {
    en: 'We’ll remove it from this phone. To open an account later, you’ll start again from the beginning.',
    zh: '申請將從此手機移除。日後如要開戶，須重新開始。',
  },
  'onboarding.quitAlert.stayCta': { en: 'Keep going', zh: '繼續申請' },
  'onboarding.quitAlert.quitCta': { en: 'Quit application', zh: '放棄申請' },
});

/**
 * Declaration merging adds these keys to the shared Texts interface at compile time only, which is
 * why the flow's hooks also import this file for its side effect.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
