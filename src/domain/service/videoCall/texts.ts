import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.video.call.errors.GENERIC_ERROR.description': {
    en: 'We couldn’t keep the video call connected. Check your connection, or try again in a moment.',
    zh: '視像通話已中斷。請檢查網絡連線，或稍後再試。',
  },
  'contactService.video.call.errors.OUT_OF_SERVICE.title': { en: 'Our video team is away', zh: '視像通話暫停服務' },
  'contactService.video.call.errors.OUT_OF_SERVICE.description': {
    en: 'Video calls are closed right now. Please try again later, or call our hotline at any hour.',
    zh: '現時未能提供視像通話。請稍後再試，或致電我們的 24 小時熱線。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
