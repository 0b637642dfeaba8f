import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.general.errorDialog.button.closeLabel': { en: 'Close', zh: '關閉' },
  'common.general.errorDialog.genericTitle': { en: 'Something went wrong', zh: '出了點問題' },
  'common.general.errorDialog.genericDescription': {
    en: 'Please try again. If it keeps happening, contact us.',
    zh: '請再試一次。如問題持續，請聯絡我們。',
  },
  'common.errors.modularError.title': { en: 'We couldn’t load this', zh: '暫時未能載入' },
  'common.errors.modularError.description': { en: 'Please try again in a moment.', zh: '請稍後再試。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
