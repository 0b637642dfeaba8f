import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_UPDATE_FRD_TRANSACTION_FAILED.title': { en: 'We didn’t get your answer', zh: '未能收到你的回覆' },
  'errors.ERR_UPDATE_FRD_TRANSACTION_FAILED.description': {
    en: 'Please try again. If you don’t recognise this transaction, contact us right away.',
    zh: '請再試一次。如你不認得這項交易，請立即聯絡我們。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
