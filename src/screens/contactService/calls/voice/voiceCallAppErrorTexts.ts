import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.voicecall.errors.NO_MICROPHONE_PERMISSION.title': {
    en: 'We can’t hear you',
    zh: '我們聽不到你的聲音',
  },
  'contactService.voicecall.errors.NO_MICROPHONE_PERMISSION.description': {
    en: 'Allow Kiv to use the microphone in Settings, then call again.',
    zh: '請在「設定」中允許 Kiv 使用咪高風，然後再致電。',
  },
  'contactService.voicecall.errors.GENERIC_ERROR.title': { en: 'We couldn’t connect your call', zh: '未能接通' },
  'contactService.voicecall.errors.GENERIC_ERROR.description': {
    en: 'Check your connection, or call again in a moment.',
    zh: '請檢查網絡連線，或稍後再致電。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
