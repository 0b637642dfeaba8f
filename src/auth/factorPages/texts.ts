import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'iam.authenticators.title': { en: 'Confirm it’s you', zh: '確認你的身份' },
  'iam.authenticators.description': { en: 'Choose how you’d like to do it.', zh: '請選擇驗證方式。' },
  'iam.authenticators.ADoS.title': { en: 'Passcode', zh: '密碼' },
  'iam.authenticators.ADoS.description': { en: 'Enter your 6-digit passcode', zh: '輸入你的 6 位數字密碼' },
  'iam.authenticators.ADoSFace.title': { en: 'Selfie', zh: '自拍驗證' },
  'iam.authenticators.ADoSFace.description': { en: 'Match your face to your ID', zh: '與你的身份證相片核對' },
  'iam.authenticators.SmsOtp.title': { en: 'SMS code', zh: '短訊驗證碼' },
  'iam.authenticators.SmsOtp.description': { en: 'Sent to your mobile number', zh: '發送到你登記的手機號碼' },
  'iam.authenticators.SmsOtp.descriptionWithNumber': {
    en: 'Sent to your number ending in {ending}',
    zh: '發送到你尾號 {ending} 的手機號碼',
  },
  'iam.authenticators.CsVideo.title': { en: 'Video call', zh: '視像通話' },
  'iam.authenticators.CsVideo.description': { en: 'Talk to one of our team', zh: '與客戶服務主任通話' },

  'iam.common.otp.title': { en: 'Enter the SMS code', zh: '輸入短訊驗證碼' },
  'iam.common.otp.description': {
    en: 'We’ve sent a 6-digit code to your mobile number. Never share it with anyone.',
    zh: '我們已將 6 位數字驗證碼發送到你登記的手機號碼。切勿向任何人透露。',
  },
  'iam.common.otp.descriptionWithNumber': {
    en: 'We’ve sent a 6-digit code to your mobile number ending in {ending}. Never share it with anyone.',
    zh: '我們已將 6 位數字驗證碼發送到你尾號 {ending} 的手機號碼。切勿向任何人透露。',
  },
  'iam.common.otp.label': { en: 'SMS code', zh: '短訊驗證碼' },
  'iam.common.otp.resendIn': { en: 'Send a new code in', zh: '重發驗證碼尚需等候' },
  'iam.common.otp.resendButton.label': { en: 'Send a new code', zh: '重發驗證碼' },

  'iam.newPasscode.choose.title': { en: 'Choose a new passcode', zh: '設定新密碼' },
  'iam.newPasscode.choose.description': {
    en: 'Six digits that only you know. You’ll use them to log in.',
    zh: '選擇只有你知道的 6 位數字，日後用來登入。',
  },
  'iam.newPasscode.choose.label': { en: 'New passcode', zh: '新密碼' },
  'iam.newPasscode.confirm.title': { en: 'Once more', zh: '再輸入一次' },
  'iam.newPasscode.confirm.description': {
    en: 'Enter the same six digits to confirm your new passcode.',
    zh: '請再次輸入相同的 6 位數字，以確認新密碼。',
  },
  'iam.newPasscode.confirm.label': { en: 'Confirm passcode', zh: '確認密碼' },
  'iam.newPasscode.biometricsStay': {
    en: 'Biometric login stays on. You can turn it off in the settings.',
    zh: '生物認證登入維持開啟，你可在設定中關閉。',
  },
  'iam.newPasscode.rule.consecutive': { en: 'No 3 digits in sequence, like 123', zh: '不可有 3 個連續數字，例如 123' },
  'iam.newPasscode.rule.repeated': {
    en: 'No digit 4 times in a row, like 0000',
    zh: '同一數字不可連續出現 4 次，例如 0000',
  },
  'iam.newPasscode.error.tooSimple': {
    en: 'That’s too easy to guess. Try another.',
    zh: '這個密碼太容易被猜中，請選擇另一個。',
  },
  'iam.newPasscode.error.mismatch': {
    en: 'The two didn’t match. Please start again.',
    zh: '兩次輸入的密碼不相符，請重新設定。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
