/*
 * Holds the English and Chinese wording for document categories, document names and the reasons
 * for asking for a file again. The defineTexts call runs when the module loads, and
 * documentLabels.ts imports it for that effect alone, then refers to the texts by key. The type
 * declaration at the end adds the same keys to the shared Texts interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The documentType and documentSubType groups cover the same papers in different words: a payslip
 * is "Payslip" in the first and "Latest payslip" in the second. A new paper therefore needs an
 * entry in both, and a line in both label tables. The "others" and "unknown" entries are the
 * fallbacks for values without a text of their own. Among the reasons, "expired" is chosen for a
 * student ID in place of "outdated", whose wording speaks of 3 months.
 */
const texts = defineTexts({
  'lending.credit.documentUpload.category.incomeProof': { en: 'Proof of income', zh: '入息證明' },
  'lending.credit.documentUpload.category.addressProof': { en: 'Proof of address', zh: '住址證明' },
  'lending.credit.documentUpload.category.assetProof': { en: 'Proof of assets', zh: '資產證明' },
  'lending.credit.documentUpload.category.studentId': { en: 'Student ID', zh: '學生證' },
  'lending.credit.documentUpload.category.others': { en: 'Other documents', zh: '其他文件' },
  'lending.credit.documentUpload.documentType.bankStatement': { en: 'Bank statement', zh: '銀行月結單' },
  'lending.credit.documentUpload.documentType.bankStatement3Month': {
    en: 'Bank statements for 3 months',
    zh: '最近 3 個月的銀行月結單',
  },
  'lending.credit.documentUpload.documentType.mobileBill': { en: 'Mobile phone bill', zh: '流動電話賬單' },
  'lending.credit.documentUpload.documentType.payslip': { en: 'Payslip', zh: '糧單' },
  'lending.credit.documentUpload.documentType.studentId': { en: 'Student ID card', zh: '學生證' },
  'lending.credit.documentUpload.documentType.taxDemandNote': { en: 'Tax demand note', zh: '稅單' },
  'lending.credit.documentUpload.documentType.taxDemandNoteAndBankStatement': {
    en: 'Tax demand note and bank statement',
    zh: '稅單及銀行月結單',
  },
  'lending.credit.documentUpload.documentType.utilityBill': { en: 'Utility bill', zh: '水電煤賬單' },
  'lending.credit.documentUpload.documentType.unknown': { en: 'Other document', zh: '其他文件' },
  'lending.credit.documentUpload.documentSubType.bankStatement': {
    en: 'Latest bank statement',
    zh: '最近一期銀行月結單',
  },
  'lending.credit.documentUpload.documentSubType.bankStatement3Month': {
    en: 'Bank statements, last 3 months',
    zh: '最近 3 個月的銀行月結單',
  },
  'lending.credit.documentUpload.documentSubType.mobileBill': {
    en: 'Latest mobile phone bill',
    zh: '最近一期流動電話賬單',
  },
  'lending.credit.documentUpload.documentSubType.payslip': { en: 'Latest payslip', zh: '最近一期糧單' },
  'lending.credit.documentUpload.documentSubType.studentId': { en: 'Valid student ID card', zh: '有效學生證' },
  'lending.credit.documentUpload.documentSubType.taxDemandNote': { en: 'Latest tax demand note', zh: '最近一期稅單' },
  'lending.credit.documentUpload.documentSubType.taxDemandNoteAndBankStatement': {
    en: 'Tax demand note and bank statement',
    zh: '稅單及銀行月結單',
  },
  'lending.credit.documentUpload.documentSubType.utilityBill': { en: 'Latest utility bill', zh: '最近一期水電煤賬單' },
  'lending.credit.documentUpload.documentSubType.unknown': { en: 'Another document', zh: '其他文件' },
  'lending.credit.documentUpload.reason.unclear': { en: 'We couldn’t read it clearly.', zh: '文件不夠清晰。' },
  'lending.credit.documentUpload.reason.incomplete': {
    en: 'Some pages or corners are missing.',
    zh: '文件缺頁或不完整。',
  },
  'lending.credit.documentUpload.reason.outdated': {
    en: 'It’s more than 3 months old.',
    zh: '文件已發出超過 3 個月。',
  },
  'lending.credit.documentUpload.reason.expired': { en: 'It has expired.', zh: '證件已過期。' },
  'lending.credit.documentUpload.reason.nameMismatch': {
    en: 'The name on it isn’t yours.',
    zh: '文件上的姓名與你不符。',
  },
  'lending.credit.documentUpload.reason.wrongDocument': {
    en: 'It isn’t a document that we can accept.',
    zh: '我們不接受此類文件。',
  },
  'lending.credit.documentUpload.reason.unsafeFile': {
    en: 'The file didn’t pass our virus check.',
    zh: '檔案未能通過病毒檢查。',
  },
});

/**
 * Declaration merging: other modules add their own keys to this same interface, so a key must not
 * be declared twice with different types.
 */
declare module '#/core/texts/defineTexts' {
  // Taken from the object above, so adding or removing a text there changes the known keys with no
  // second list to maintain.
  interface Texts extends TextsOf<typeof texts> {}
}
