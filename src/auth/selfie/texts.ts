import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'iam.selfie.verification.capture.title': { en: 'Take a quick selfie', zh: '自拍驗證' },
  'iam.selfie.verification.capture.subtitle': {
    en: 'We’ll match it to the photo we hold, to be sure it’s you.',
    zh: '我們會與你登記的相片核對，以確認你的身份。',
  },
  'iam.selfie.verification.tip.light': { en: 'Find a bright, even light', zh: '在光線充足的地方拍攝' },
  'iam.selfie.verification.tip.face': { en: 'Take off any mask, hat or glasses', zh: '除下口罩、帽子及眼鏡' },
  'iam.selfie.verification.tip.phone': { en: 'Hold your phone at eye level', zh: '將手機舉至與視線同高' },
  'iam.selfie.verification.start.button': { en: 'Open the camera', zh: '開啟相機' },
  'iam.selfie.verification.unsuccessful.popup.title': { en: 'We couldn’t match your selfie', zh: '未能核實你的自拍照' },
  'iam.selfie.verification.unsuccessful.popup.retries.description1': {
    en: 'Check the light and try again. You have {retries} tries left.',
    zh: '請確保光線充足，然後再試。你還有 {retries} 次機會。',
  },
  'iam.selfie.verification.unsuccessful.popup.retries.description2': {
    en: 'Check the light and try again. This is your last try.',
    zh: '請確保光線充足，然後再試。這是最後一次機會。',
  },
  'iam.selfie.verification.unsuccessful.popup.locked.description': {
    en: 'After too many tries, selfies are locked. Our team can verify you on a video call.',
    zh: '嘗試次數過多，自拍驗證已被鎖定。我們可透過視像通話核實你的身份。',
  },
  'iam.selfie.verification.unsuccessful.popup.lockedWithOtherOptions.description': {
    en: 'After too many tries, selfies are locked. Please use another method. Once you change your passcode, selfies work again.',
    zh: '嘗試次數過多，自拍驗證已被鎖定。請改用其他方式。更改密碼後，即可再次使用自拍驗證。',
  },
  'iam.selfie.verification.unsuccessful.popup.lotOfTries.description': {
    en: 'After too many tries, selfies are locked. Please contact us for help.',
    zh: '嘗試次數過多，自拍驗證已被鎖定。請聯絡我們以取得協助。',
  },
  'iam.selfie.verification.unsuccessful.popup.cscontact.button': { en: 'Verify by video call', zh: '以視像通話驗證' },
  'iam.selfie.verification.unsuccessful.popup.close.button': { en: 'Close', zh: '關閉' },
  'iam.selfie.verification.popup.tryAgain.button': { en: 'Try again', zh: '再試一次' },
  'iam.selfie.verification.popup.tryAnotherMethod.button': { en: 'Use another method', zh: '改用其他方式' },

  'login.devicePasscode.reminder.title': { en: 'Lock your phone, too', zh: '為手機設定螢幕鎖' },
  'login.devicePasscode.reminder.description': {
    en: 'This phone has no screen lock. Set one to keep your money safe if it’s ever lost.',
    zh: '此手機尚未設定螢幕鎖。設定後，即使遺失手機，你的戶口亦更有保障。',
  },
  'login.devicePasscode.reminder.cta.goToSettings': { en: 'Open settings', zh: '開啟設定' },
  'login.devicePasscode.reminder.cta.later': { en: 'Not now', zh: '稍後再說' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
