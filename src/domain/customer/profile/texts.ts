/*
 * Holds the wording, in English and Traditional Chinese, of the errors that `CustomerErrors` maps.
 * The two files are tied by the key strings, so a key renamed here must be renamed there too.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_CUST_050.title': { en: 'We need your tax details', zh: '我們需要你的稅務資料' },
  'errors.ERR_CUST_050.description': {
    en: 'Your details point to a tax residence outside Hong Kong. Confirm again to add it.',
    zh: '你的資料顯示你可能是香港以外地區的稅務居民。請再次確認，以補充稅務資料。',
  },
  'errors.ERR_CUST_051.title': { en: 'Are you a US citizen or green card holder?', zh: '你是美國公民或綠卡持有人嗎？' },
  'errors.ERR_CUST_051.description': {
    en: 'Your details show a link to the United States. We need your confirmation before we can save this change.',
    zh: '你的資料顯示與美國有關連，我們需要你的確認才可儲存此更改。',
  },
  'errors.ERR_VER_101.title': { en: 'That code isn’t right', zh: '驗證碼不正確' },
  'errors.ERR_VER_101.description': {
    en: 'That code isn’t right. Check it and try again.',
    zh: '驗證碼不正確，請核對後再試。',
  },
  'errors.ERR_VER_102.title': { en: 'That code has expired', zh: '驗證碼已過期' },
  'errors.ERR_VER_102.description': {
    en: 'That code has expired. Ask for a new one.',
    zh: '驗證碼已過期，請重新索取。',
  },
  'errors.ERR_CUST_052.title': { en: 'Check your tax number', zh: '請核對稅務編號' },
  'errors.ERR_CUST_052.description': {
    en: 'A tax number is missing or doesn’t look right.',
    zh: '稅務編號有誤或尚未填寫。',
  },
});

/**
 * Declaration merging adds these entries to the shared `Texts` interface. As the type is derived
 * from `texts`, a new entry above needs no second declaration here. The interface body stays empty
 * because everything comes from `extends`.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
