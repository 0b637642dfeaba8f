import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.voicecall.to.description': { en: 'client:contact-centre', zh: 'client:contact-centre' },
  'contactService.voicecall.title': { en: 'Voice call', zh: '語音通話' },
  'contactService.voicecall.calling': { en: 'Calling…', zh: '正在撥號…' },
  'contactService.voicecall.connecting': {
    en: 'You can keep using the app while you wait. Calls may be recorded.',
    zh: '等候期間可繼續使用應用程式。通話或會被錄音。',
  },
  'contactService.voicecall.topic': { en: 'About: {topic}', zh: '查詢事項：{topic}' },
  'contactService.voicecall.minimise': { en: 'Minimise the call', zh: '縮小通話畫面' },
  'contactService.voicecall.bar.waiting': { en: 'Waiting for an agent · Tap to return', zh: '正在等候接聽 · 輕按返回' },
  'contactService.voicecall.bar.inCall': { en: 'Tap to return to your call', zh: '輕按返回通話' },

  'contactService.voicecall.dropped': {
    en: 'Your call was cut off. Please call us again.',
    zh: '通話已中斷，請重新致電。',
  },
  'contactService.voicecall.ended.title': { en: 'The call has ended', zh: '通話已結束' },
  'contactService.voicecall.ended.description': {
    en: 'Thank you for calling. We’re here whenever you need us.',
    zh: '多謝致電。如有需要，歡迎隨時聯絡我們。',
  },
  'contactService.voicecall.unanswered.title': { en: 'Nobody was free to take your call', zh: '暫時未有職員接聽' },
  'contactService.voicecall.unanswered.description': {
    en: 'We’re sorry that you waited. Please call again, or use our hotline.',
    zh: '抱歉讓你久候。請重新通話，或致電熱線。',
  },
  'contactService.voicecall.notSupported.title': { en: 'This device can’t make calls', zh: '此裝置無法通話' },
  'contactService.voicecall.notSupported.description': {
    en: 'We couldn’t find a microphone. You can chat with us, or call our hotline from a phone.',
    zh: '找不到咪高風。你可以與我們對話，或以電話致電熱線。',
  },
  'contactService.voicecall.again': { en: 'Call again', zh: '重新通話' },
  'contactService.voicecall.settings': { en: 'Open Settings', zh: '開啟「設定」' },

  'contactService.voicecall.survey.title': { en: 'How was your call?', zh: '這次通話體驗如何？' },
  'contactService.voicecall.survey.description': {
    en: 'A few quick questions help us serve you better.',
    zh: '回答幾條簡單問題，讓我們做得更好。',
  },
  'contactService.voicecall.survey.rate': { en: 'Rate the call', zh: '為通話評分' },
  'contactService.voicecall.survey.notNow': { en: 'Not now', zh: '稍後再說' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
