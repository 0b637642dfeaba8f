/*
 * Holds the titles and descriptions for the scan errors, under the keys that JumioErrors refers
 * to.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_APP_JUMIO_USER_CANCEL_ACTION.title': { en: 'Scan not finished', zh: '尚未完成掃描' },
  'errors.ERR_APP_JUMIO_USER_CANCEL_ACTION.description': {
    en: 'We need a scan of your identity document to open your account.',
    zh: '我們需要掃描你的身份證明文件，才能為你開戶。',
  },
  'errors.ERR_APP_JUMIO_GENERIC.title': { en: 'We couldn’t scan your document', zh: '未能掃描你的證件' },
  'errors.ERR_APP_JUMIO_GENERIC.description': {
    en: 'Find a well-lit spot and try again.',
    zh: '請在光線充足的地方再試一次。',
  },
});

/**
 * Adds the keys to the shared Texts type. Renaming one here means changing JumioErrors as well,
 * which spells them out.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
