import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.videoCall.acceptance.navTitle': { en: 'Identity check', zh: '身份核實' },
  'contactService.videoCall.acceptance.title': { en: 'Join us for a video call', zh: '請加入視像通話' },
  'contactService.videoCall.acceptance.description': {
    en: 'One of our team would like to check it’s you. It takes a few minutes, and you’ll log in again afterwards.',
    zh: '我們的同事希望核實你的身份，只需數分鐘，完成後你需要重新登入。',
  },
  'contactService.videoCall.acceptance.tip.passcode': {
    en: 'We never ask for your passcode',
    zh: '我們絕不會索取你的密碼',
  },
  'contactService.videoCall.acceptance.accept': { en: 'Join the call', zh: '加入通話' },
  'contactService.videoCall.noCase.title': { en: 'No call is waiting for you', zh: '現時沒有等候你的通話' },
  'contactService.videoCall.noCase.description': {
    en: 'This invitation has expired, or didn’t come from us. If we still need to talk, we’ll send you a new one.',
    zh: '此邀請已過期，或並非由我們發出。如仍有需要，我們會再邀請你。',
  },
  'contactService.videoCall.backHome': { en: 'Back to home', zh: '返回主頁' },
  'contactService.videoCall.tryAgain': { en: 'Try again', zh: '再試一次' },
  'contactService.videoEnded.title': { en: 'Thank you for your time', zh: '多謝你抽空通話' },
  'contactService.videoEnded.description': {
    en: 'The video call has ended. We’ll be in touch if we need anything else. For your security, please log in again.',
    zh: '視像通話已結束。如需其他資料，我們會再聯絡你。為保障安全，請重新登入。',
  },
  'contactService.videoEnded.cta': { en: 'Log out', zh: '登出' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
