import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'login.greeting.morning': { en: 'Good morning', zh: '早晨' },
  'login.greeting.afternoon': { en: 'Good afternoon', zh: '午安' },
  'login.greeting.evening': { en: 'Good evening', zh: '晚上好' },
  'login.greeting.withName': { en: '{greeting}, {nickname}', zh: '{nickname}，{greeting}' },
  'login.passcode.prompt': { en: 'Enter your passcode', zh: '輸入你的密碼' },
  'login.passcode.label': { en: 'Passcode', zh: '密碼' },

  'login.cta.logIn': { en: 'Log in', zh: '登入' },
  'login.cta.usePasscode': { en: 'Use passcode', zh: '使用密碼' },
  'login.cta.biometric': { en: 'Use {name}', zh: '使用 {name}' },
  'login.cta.forgotPasscode': { en: 'Forgot passcode?', zh: '忘記密碼？' },
  'login.cta.help': { en: 'Help', zh: '幫助' },
  'login.cta.otherLanguage': { en: '中文', zh: 'English' },

  'login.password.error.incorrect': {
    en: 'Wrong passcode. {retries} tries left.',
    zh: '密碼不正確，你還有 {retries} 次機會。',
  },
  'login.password.error.lastTry': {
    en: 'Wrong passcode. One more and it will be locked.',
    zh: '密碼不正確，再錯一次將被鎖定。',
  },
  'login.password.error.locked': { en: 'Your passcode is locked.', zh: '你的密碼已被鎖定。' },
  'login.password.error.passcodeLocked.title': { en: 'Passcode locked', zh: '密碼已被鎖定' },
  'login.password.error.passcodeLocked.description': {
    en: 'It was entered wrongly too many times. Confirm it’s you to set a new one.',
    zh: '密碼輸入錯誤次數過多。請核實身份，然後設定新密碼。',
  },
  'login.password.error.passcodeLocked.forgotPassword': { en: 'Reset passcode', zh: '重設密碼' },

  'iam.biometric.permission.missing.title': {
    en: 'Allow Kiv to use {biometricDeviceName}?',
    zh: '允許 Kiv 使用 {biometricDeviceName}？',
  },
  'iam.biometric.permission.missing.description': {
    en: 'It’s switched off for this app. Open Settings to switch it on?',
    zh: '此功能目前已關閉。要前往「設定」開啟嗎？',
  },

  'login.devLogin.title': { en: 'Developer login', zh: '開發者登入' },
  'login.devLogin.description': {
    en: 'Log in as a test customer by name, such as “ada”.',
    zh: '輸入測試客戶的名稱登入，例如「ada」。',
  },
  'login.devLogin.username': { en: 'Customer name', zh: '客戶名稱' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
