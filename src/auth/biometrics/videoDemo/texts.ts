import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.videoCall.acceptance.header': { en: 'Let’s talk face to face', zh: '以視像通話核實身份' },
  'contactService.videoCall.acceptance.message': {
    en: 'One of our team will confirm it’s you in a short video call.',
    zh: '客戶服務主任會透過簡短的視像通話確認你的身份。',
  },
  'videoDemo.title': { en: 'Try a video step-up', zh: '試用視像驗證' },
  'videoDemo.actionCode': { en: 'Action code', zh: '操作代碼' },
  'videoDemo.resourceId': { en: 'Reference number', zh: '參考編號' },
  'videoDemo.resourceId.hint': { en: 'From a step-up that the bank has asked for', zh: '銀行要求安全驗證時提供的編號' },
  'videoDemo.start': { en: 'Start call', zh: '開始通話' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
