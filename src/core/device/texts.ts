import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.permission.openSettings': { en: 'Open settings', zh: '開啟設定' },
  'common.notification.permission.missing.title': { en: 'Notifications are off', zh: '通知已關閉' },
  'common.notification.permission.missing.description': {
    en: 'Turn them on in Settings to hear about payments and security alerts right away.',
    zh: '請在「設定」中開啟通知，即時掌握付款及安全提示。',
  },
  'common.notification.permission.missing.ctaYes': { en: 'Open settings', zh: '開啟設定' },
  'common.notification.permission.missing.ctaNo': { en: 'Not now', zh: '稍後再說' },
  'common.camera.permission.missing.title': { en: 'Kiv can’t use your camera', zh: 'Kiv 未能使用相機' },
  'common.camera.permission.missing.description': {
    en: 'Allow camera access in Settings to continue.',
    zh: '請在「設定」中允許使用相機，以便繼續。',
  },
  'common.microphone.permission.missing.title': { en: 'Kiv can’t use your microphone', zh: 'Kiv 未能使用咪高風' },
  'common.microphone.permission.missing.description': {
    en: 'Allow microphone access in Settings to continue.',
    zh: '請在「設定」中允許使用咪高風，以便繼續。',
  },
  'common.camera.absent.title': { en: 'No camera found', zh: '找不到相機' },
  'common.camera.absent.description': {
    en: 'Connect one, or choose a photo or file instead.',
    zh: '請連接相機，或改為選擇相片或檔案。',
  },
  'common.microphone.absent.title': { en: 'No microphone found', zh: '找不到咪高風' },
  'common.microphone.absent.description': {
    en: 'Connect one and try again.',
    zh: '請連接咪高風，然後再試一次。',
  },
  'common.hotline.call': { en: 'Call {number}', zh: '致電 {number}' },
  'common.externalLink.title': { en: 'Leave Kiv?', zh: '離開 Kiv？' },
  'common.externalLink.description': {
    en: 'This link opens outside the app. Never enter your passcode on another site.',
    zh: '此連結會在應用程式以外開啟。切勿在其他網站輸入你的密碼。',
  },
  'common.externalLink.open': { en: 'Open link', zh: '開啟連結' },
  'common.externalCall.title': { en: 'Make this call?', zh: '要撥出電話嗎？' },
  'common.externalCall.description': {
    en: 'It’s made outside the app. Never tell anyone your passcode.',
    zh: '通話會在應用程式以外進行。切勿向任何人透露你的密碼。',
  },
  'common.externalCall.call': { en: 'Call', zh: '致電' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
