import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'iam.stepUp.title': { en: 'Security check', zh: '安全驗證' },
  'iam.stepUp.introduction.title': { en: 'One more step', zh: '尚餘一步' },
  'iam.stepUp.introduction.description': {
    en: 'To keep your account safe, we need to be sure it’s really you before we go ahead.',
    zh: '為保障你的戶口安全，我們需要先確認是你本人，才可繼續。',
  },
  'iam.stepUp.introduction.confirm': {
    en: 'You’re about to confirm this. If it isn’t what you asked for, close this page.',
    zh: '你即將確認以下操作。如與你的要求不符，請關閉此頁面。',
  },
  'iam.stepUp.unavailable.title': { en: 'We can’t verify you right now', zh: '暫時未能核實你的身份' },
  'iam.stepUp.unavailable.noFactor': {
    en: 'We have no way to confirm it’s you for this. Please contact us and we’ll help.',
    zh: '這項操作目前沒有可用的驗證方式，請聯絡我們協助。',
  },
  'iam.stepUp.otp.sending': {
    en: 'We’re sending a 6-digit code to your mobile number. It will only take a moment.',
    zh: '我們正在將 6 位數字驗證碼發送到你登記的手機號碼，請稍候片刻。',
  },
  'iam.stepUp.otp.notSent': {
    en: 'We couldn’t send you a code right now. Ask for a new one, or go back for another method.',
    zh: '暫時未能發送驗證碼。請重新索取，或返回選擇其他方式。',
  },
  'iam.common.otp.resendButton.seconds': { en: 's', zh: ' 秒' },
  'iam.common.otp.resendButton.waiting': { en: '{label} ({time})', zh: '{label}（{time}）' },
  'iam.stepUp.antiScam.description': {
    en: 'The payee has been linked to scams, so we can’t confirm it this way. If someone is urging you to pay, stop now.',
    zh: '收款人曾涉及騙案，因此不能以此方式確認。如有人催促你付款，請立即停止。',
  },
  'iam.stepUp.antiScam.stop': { en: 'Stop here', zh: '停止操作' },
  'iam.stepUp.antiScam.otherMethod': { en: 'Use another method', zh: '改用其他方式' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
