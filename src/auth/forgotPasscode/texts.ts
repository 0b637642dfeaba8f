import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'iam.forgotPasscode.title': { en: 'Reset passcode', zh: '重設密碼' },
  'iam.forgotPasscode.done.title': { en: 'Your new passcode is set', zh: '新密碼已設定' },
  'iam.forgotPasscode.done.description': {
    en: 'Use it to log in from now on, and keep it to yourself.',
    zh: '以後請用新密碼登入，切勿向任何人透露。',
  },
  'iam.forgotPasscode.done.logIn': { en: 'Log in', zh: '登入' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
