import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_APP_REBINDING_GENERIC.title': { en: 'We couldn’t set up this phone', zh: '未能設定此手機' },
  'errors.ERR_APP_REBINDING_GENERIC.description': {
    en: 'Please try again. If it keeps happening, contact us.',
    zh: '請再試一次。如問題持續，請聯絡我們。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
