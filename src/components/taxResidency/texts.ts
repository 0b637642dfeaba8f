/*
 * Holds the words for declaring tax residencies, in English and Chinese: field labels, number
 * errors and the declaration itself. The components of this folder look them up by key, and the
 * label for the number field is chosen by country in `taxInfo`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The declaration's footer is the first half of a sentence that its title completes as a link. The
 * English one therefore ends in a space, which must stay, while the Chinese one needs none. The
 * content is Markdown: `###` gives the drawer's third heading style and a blank line starts a new
 * paragraph, so the `\n\n` pairs carry the layout.
 */
const texts = defineTexts({
  'onboarding.tax.country': { en: 'Country or region of tax residence', zh: '稅務居留國家或地區' },
  'onboarding.tax.remove': { en: 'Remove this tax residency', zh: '移除此稅務居民身份' },
  'onboarding.tax.taxIdPlaceHolder': { en: 'Taxpayer identification number (TIN)', zh: '稅務編號' },
  'onboarding.tax.taxIdTitle.socialSecurityNumber': { en: 'Social Security number', zh: '社會安全號碼' },
  'onboarding.tax.taxIdTitle.chinaTaxId': {
    en: 'Tax ID (resident ID card number)',
    zh: '納稅人識別號（居民身份證號碼）',
  },
  'onboarding.tax.taxIdValidationError': {
    en: 'This doesn’t look like a tax number from there. Please check it.',
    zh: '此稅務編號與當地格式不符，請檢查。',
  },
  'onboarding.tax.taxIdValidationError.required': {
    en: 'Please enter your tax number for this place',
    zh: '請輸入你在當地的稅務編號',
  },
  'onboarding.tax.reason': { en: 'No tax number there? Tell us why', zh: '沒有稅務編號？請以英文說明' },
  'onboarding.tax.declaration.footer': {
    en: 'By going on, you confirm that these are all your tax residencies and make the ',
    zh: '繼續即表示你確認已申報所有稅務居民身份，並作出',
  },
  'onboarding.tax.declaration.title': { en: 'Tax declaration', zh: '稅務聲明' },
  'onboarding.tax.declaration.content': {
    en: '### Your self-certification\n\nI am the account holder, and what I have stated about my tax residence is true, correct and complete.\n\n### How it is used\n\n1. Kiv Bank keeps this information for the automatic exchange of financial account information.\n2. The bank may report it, with details of my accounts, to the Inland Revenue Department, which may pass it to the tax authority of any place where I am a tax resident.\n3. If I am a US person, the bank may also report it to the US tax authority.\n\n### If anything changes\n\nI will tell the bank within 30 days of any change that makes this declaration incorrect.\n\nIt is an offence to knowingly or recklessly make a self-certification that is misleading, false or incorrect.',
    zh: '### 自我證明\n\n本人是戶口持有人，所申報的稅務居民資料均屬真實、正確及完整。\n\n### 資料用途\n\n1. Kiv Bank 備存此等資料，作自動交換財務戶口資料之用。\n2. 銀行可將此等資料及本人的戶口資料向稅務局申報，稅務局可將資料轉交本人所屬稅務管轄區的稅務當局。\n3. 如本人是美國人士，銀行亦可向美國稅務當局申報。\n\n### 資料變更\n\n如情況有變，以致本聲明不再正確，本人會在 30 日內通知銀行。\n\n任何人明知或罔顧實情而作出具誤導性、虛假或不正確的自我證明，即屬犯罪。',
  },
});

/**
 * Adds the keys to the shared interface, where `TextKey` users such as
 * `getCountryToTaxIdPlaceholder` have them checked.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
