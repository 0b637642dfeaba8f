import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.request.cancel': { en: 'Cancel request', zh: '取消要求' },
  'payment.request.cancel.title': { en: 'Cancel this request?', zh: '要取消此要求嗎？' },
  'payment.request.cancel.description': {
    en: 'Anyone who hasn’t paid no longer can. You keep what was paid.',
    zh: '尚未付款的人將無法再付款，已收到的款項不受影響。',
  },
  'payment.request.decline': { en: 'Decline', zh: '拒絕' },
  'payment.request.decline.title': { en: 'Decline this request?', zh: '拒絕此要求？' },
  'payment.request.decline.description': {
    en: 'We’ll let them know. No money will move.',
    zh: '我們會通知對方，不會轉出任何款項。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
