import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'iam.biometric.type.ios.touch': { en: 'Touch ID', zh: 'Touch ID' },
  'iam.biometric.type.ios.face': { en: 'Face ID', zh: 'Face ID' },
  'iam.biometric.type.android.touch': { en: 'fingerprint', zh: '指紋' },
  'iam.biometric.type.android.face': { en: 'face unlock', zh: '面容解鎖' },
  'iam.biometric.type.generic': { en: 'biometrics', zh: '生物認證' },

  'iam.authenticator.biometric.prompt': { en: 'Confirm it’s you', zh: '確認你的身份' },
  'iam.authenticator.biometric.browserHint': {
    en: 'On a phone, you’d touch the sensor now. In the browser, this button stands in for it.',
    zh: '在手機上，你現在會輕觸感應器。在瀏覽器中，請以下方按鈕代替。',
  },
  'iam.authenticator.biometric.confirm': { en: 'Use fingerprint', zh: '使用指紋' },

  'iam.authenticator.capture.title': { en: 'Take a selfie', zh: '拍攝自拍照' },
  'iam.authenticator.capture.hint': {
    en: 'Keep your face inside the frame, in good light.',
    zh: '請在光線充足的地方，將面部對準框內。',
  },
  'iam.authenticator.capture.take': { en: 'Take selfie', zh: '拍攝' },
  'iam.authenticator.capture.checking': { en: 'Checking your selfie…', zh: '正在核對你的自拍照…' },
  'iam.authenticator.capture.noCamera': {
    en: 'The camera isn’t available. You can go on with a practice picture.',
    zh: '未能使用相機。你可以用練習照片繼續。',
  },
  'iam.authenticator.capture.practicePicture': { en: 'Use a practice picture', zh: '使用練習照片' },
  'iam.authenticator.capture.otherMethod': { en: 'Use another method', zh: '改用其他方式' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
