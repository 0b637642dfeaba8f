import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.helpCentre.voiceCall.cta.callNow': { en: 'Call now', zh: '立即通話' },
  'contactService.videoCall.acceptance.notNow': { en: 'Not now', zh: '稍後再說' },
  'iam.videoVerification.title': { en: 'Video call', zh: '視像通話' },
  'iam.videoVerification.codePrompt': {
    en: 'Enter the code that our agent gives you',
    zh: '請輸入客戶服務主任提供的驗證碼',
  },
  'iam.videoVerification.codeLabel': { en: 'Agent’s code', zh: '視像通話驗證碼' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
