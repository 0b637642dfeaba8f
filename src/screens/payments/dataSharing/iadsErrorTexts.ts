/*
 * Holds the English and Chinese titles and descriptions for three sharing errors: an invalid
 * request, an expired one and declined access. Each key is made of 'errors.', the error code and
 * the kind of text, so a changed code needs its keys changed too.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_IADS_INVALID_REQUEST.title': { en: 'We can’t trust this link', zh: '無法確認此連結' },
  'errors.ERR_IADS_INVALID_REQUEST.description': {
    en: 'It doesn’t match a request from a registered provider. Nothing was shared. Start again in the provider’s own app.',
    zh: '此連結與已登記服務供應商的要求不符，我們沒有分享任何資料。請在供應商的應用程式重新開始。',
  },
  'errors.ERR_IADS_REQUEST_EXPIRED.title': { en: 'This request is no longer open', zh: '此要求已失效' },
  'errors.ERR_IADS_REQUEST_EXPIRED.description': {
    en: 'It has expired or was already answered. To share your accounts, start again in the provider’s app.',
    zh: '此要求已過期或已獲回覆。如要分享戶口資料，請在供應商的應用程式重新開始。',
  },
  'errors.ERR_APP_IADS_ACCESS_DECLINED.title': { en: 'Access wasn’t granted', zh: '未獲授權' },
  'errors.ERR_APP_IADS_ACCESS_DECLINED.description': {
    en: 'The other bank didn’t share your account information. You can try linking it again.',
    zh: '該銀行並未分享你的戶口資料，你可以重新連結。',
  },
});

/**
 * Adds the keys to the app-wide Texts type. They are derived from the object above, so a new text
 * needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
