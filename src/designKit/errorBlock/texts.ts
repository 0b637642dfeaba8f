/*
 * Defines the error block's common words in English and Chinese; importing the module runs the
 * definition, and the declaration below adds its keys to the shared Texts type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'designKit.error.title': { en: 'We couldn’t load this', zh: '暫時未能載入' },
  'designKit.error.description': {
    en: 'Please try again in a moment.',
    zh: '請稍後再試。',
  },
  'designKit.error.offline.title': { en: 'You’re offline', zh: '沒有網絡連線' },
  'designKit.error.offline.description': {
    en: 'Check your Wi-Fi or mobile data, then try again.',
    zh: '請檢查 Wi-Fi 或流動數據，然後再試一次。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
