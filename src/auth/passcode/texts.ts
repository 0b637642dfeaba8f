import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'iam.passcodeCheck.title': { en: 'Enter your passcode', zh: '輸入密碼' },
  'iam.passcodeCheck.wrong': {
    en: 'That passcode was wrong. Tries left: {count}',
    zh: '密碼不正確，尚餘 {count} 次機會',
  },
  'iam.passcodeCheck.locked': {
    en: 'Your passcode is locked. Log out, and reset it from the login screen.',
    zh: '密碼已被鎖定。請登出並於登入頁面重設。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
