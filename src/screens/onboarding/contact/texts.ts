import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.contact.title': { en: 'Let’s get to know you', zh: '讓我們認識你' },
  'onboarding.contact.description': {
    en: 'We’ll text a code to check your number.',
    zh: '我們會以短訊發送驗證碼，核實你的號碼。',
  },
  'onboarding.contact.cta': { en: 'Send code', zh: '發送驗證碼' },
  'onboarding.contact.nickname.label': { en: 'What should we call you?', zh: '怎樣稱呼你？' },
  'onboarding.contact.nickname.error': { en: 'Enter a name.', zh: '請輸入稱呼。' },
  'onboarding.contact.phoneNumber.label': { en: 'Mobile number', zh: '手機號碼' },
  'onboarding.contact.phoneNumber.error': {
    en: 'Enter a mobile number, and check its country code.',
    zh: '請輸入手機號碼，並核對區號。',
  },
  'onboarding.contact.email.label': { en: 'Email address', zh: '電郵地址' },
  'onboarding.contact.email.correction': { en: 'Correct your email address', zh: '更正電郵地址' },
  'onboarding.contact.email.error': {
    en: 'Enter an address like name@example.com.',
    zh: '請輸入有效的電郵地址，例如 name@example.com。',
  },
  'onboarding.contact.invitationCode.question': { en: 'I have an invitation code', zh: '我有邀請碼' },
  'onboarding.contact.invitationCode.label': { en: 'Invitation code', zh: '邀請碼' },
  'onboarding.contact.invitationCode.error': {
    en: 'Enter your code, or untick the box.',
    zh: '請輸入邀請碼，或取消剔選。',
  },
  'onboarding.contact.invitationCode.wrong': {
    en: 'We can’t accept this code. Check it for typos.',
    zh: '未能接受此邀請碼，請檢查有否輸入錯誤。',
  },
  'onboarding.contact.invitationCode.unusable': {
    en: 'This code can’t be used at the moment.',
    zh: '此邀請碼暫時未能使用。',
  },
  'onboarding.contact.invitationCode.hint': {
    en: 'You don’t need a code to open an account. Untick the box to go on without one.',
    zh: '沒有邀請碼也可開戶，取消剔選即可繼續。',
  },
  'onboarding.phoneVerify.description': {
    en: 'We sent six digits to {phoneNumber}.',
    zh: '我們已發送 6 位數字至 {phoneNumber}。',
  },
  'onboarding.phoneVerify.claim': { en: 'Yes, it’s mine', zh: '是，由我使用' },
  'onboarding.phoneVerify.useAnother': { en: 'Use another number', zh: '使用其他號碼' },
  'onboarding.contact.changeProduct': { en: 'Change product', zh: '更改產品' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
