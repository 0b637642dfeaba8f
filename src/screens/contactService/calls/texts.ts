import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.call.customerCare': { en: 'Kiv support', zh: 'Kiv 客戶服務' },
  'contactService.call.waiting': { en: 'Waiting for an agent…', zh: '正在等候接聽…' },
  'contactService.contactus.call.end': { en: 'End call', zh: '結束通話' },
  'contactService.contactus.call.mute': { en: 'Mute', zh: '靜音' },
  'contactService.contactus.call.speakerPhone': { en: 'Speaker', zh: '揚聲器' },
  'contactService.contactus.call.flipCamera': { en: 'Flip', zh: '切換鏡頭' },

  'contactService.video.start.title': { en: 'Let’s meet on a video call', zh: '以視像通話核實身份' },
  'contactService.video.start.description': {
    en: 'One of our team will check it’s you, then give you a one-time code.',
    zh: '客戶服務主任會核實你的身份，然後提供一次性驗證碼。',
  },
  'contactService.video.start.tip.idCard': { en: 'Have your ID card at hand', zh: '準備好你的身份證' },
  'contactService.video.start.tip.place': { en: 'Find a quiet, bright place', zh: '找一個安靜、光線充足的地方' },
  'contactService.video.start.tip.code': { en: 'Enter the code we give you', zh: '輸入通話中提供的驗證碼' },

  'contactService.video.call.connecting.description.one': {
    en: 'We’ll be with you as soon as we can. You can also end the call and try again later.',
    zh: '我們會盡快接聽。你亦可結束通話，稍後再試。',
  },
  'contactService.video.call.connecting.description.two': {
    en: 'Please keep your ID card at hand.',
    zh: '請準備好你的身份證。',
  },
  'contactService.video.call.noPermission.title': { en: 'We need to see and hear you', zh: '我們需要看到和聽到你' },
  'contactService.video.call.noPermission.description': {
    en: 'Allow Kiv to use your camera and microphone, then call again.',
    zh: '請允許 Kiv 使用相機及咪高風，然後重新通話。',
  },
  'contactService.video.call.notSupported.title': {
    en: 'This device can’t make video calls',
    zh: '此裝置無法進行視像通話',
  },
  'contactService.video.call.notSupported.description': {
    en: 'We couldn’t find a camera or a microphone. Connect one, or call our hotline from a phone.',
    zh: '找不到相機或咪高風。請連接裝置，或以電話致電熱線。',
  },
  'contactService.video.call.ended.title': { en: 'The call has ended', zh: '通話已結束' },
  'contactService.video.call.ended.description': {
    en: 'If you were given a code, enter it below. If not, we couldn’t verify you this time.',
    zh: '如已取得驗證碼，請在下方輸入。如沒有，即表示這次未能核實你的身份。',
  },
  'contactService.video.call.again': { en: 'Call again', zh: '重新通話' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
