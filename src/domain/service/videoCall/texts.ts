import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.video.call.errors.GENERIC_ERROR.description': {
    en: 'We couldn’t keep the video call connected. Check your connection and try again.',
    zh: '視像通話未能連接，請檢查網絡連線後再試。',
  },
  'contactService.video.call.errors.OUT_OF_SERVICE.title': { en: 'Our video team is away', zh: '現時並非服務時間' },
  'contactService.video.call.errors.OUT_OF_SERVICE.description': {
    en: 'Video calls are closed right now. Please call again during service hours.',
    zh: '視像通話服務現已暫停，請於服務時間內再試。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
