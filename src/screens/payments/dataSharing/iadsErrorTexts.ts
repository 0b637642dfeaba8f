import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_APP_IADS_ACCESS_DECLINED.title': { en: 'Access wasn’t granted', zh: '未獲授權' },
  'errors.ERR_APP_IADS_ACCESS_DECLINED.description': {
    en: 'The other bank didn’t share your account information. You can try linking it again.',
    zh: '該銀行並未分享你的戶口資料，你可以重新連結。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
