/*
 * Holds the English and Chinese texts for the documents that a customer uploads during investment
 * onboarding. They come in three groups: titles of categories, requirements for each category, and
 * names of the single documents. The labels in documentTypes.ts refer to them by key, so a key has
 * to change in both places.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.onboarding.documentsUpload.category.employerConsent.title': {
    en: 'Your employer’s consent',
    zh: '僱主同意書',
  },
  'investments.onboarding.documentsUpload.category.addressProof.title': { en: 'Proof of address', zh: '住址證明' },
  'investments.onboarding.documentsUpload.details.requirements.employerConsent': {
    en: 'The letter must carry your name, your employer’s name and an authorised signature, and say that you may hold an investment account with us. It must be no older than three months.',
    zh: '信件須列明你的姓名、僱主名稱及授權簽署，並註明你可在本行持有投資戶口。簽發日期須在三個月內。',
  },
  'investments.onboarding.documentsUpload.details.requirements.addressProof': {
    en: 'The document must show your full name and your current address, and be no older than three months. All four corners must be visible.',
    zh: '文件須顯示你的全名及現時住址，簽發日期在三個月內，並須清楚顯示文件四角。',
  },
  'investments.onboarding.documentsUpload.documentType.bankStatement': { en: 'Bank statement', zh: '銀行月結單' },
  'investments.onboarding.documentsUpload.documentType.employerConsent': {
    en: 'Employer’s consent letter',
    zh: '僱主同意信',
  },
  'investments.onboarding.documentsUpload.documentType.payslip': { en: 'Payslip', zh: '糧單' },
  'investments.onboarding.documentsUpload.documentType.utilityBill': {
    en: 'Water, electricity or gas bill',
    zh: '水、電或煤氣費單',
  },
});

/**
 * Adds these keys to the app-wide Texts interface, so that a misspelt key is a type error and not
 * a missing text on the screen.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
