import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.payee.name': { en: 'Name', zh: '名稱' },
  'payment.payee.accountHolder': { en: 'Account holder', zh: '戶口持有人' },
  'payment.payee.banksWithKiv': { en: '{name} banks with Kiv', zh: '{name} 是 Kiv 客戶' },
  'payment.payee.addNewEmail.textInput.placeholder': { en: 'Email address', zh: '電郵地址' },
  'payment.payee.addNewEmail.invalidFormat': { en: 'Check the email address.', zh: '請檢查電郵地址。' },
  'payment.payee.addNewPhone.invalidFormat': { en: 'Check the mobile number.', zh: '請檢查手機號碼。' },
  'payment.payee.addNewFpsAccount.drawer.placeholder': { en: 'FPS ID', zh: '轉數快識別碼' },
  'payment.payee.addNewFpsAccount.invalidFormat': {
    en: 'An FPS ID has 7 to 9 digits.',
    zh: '轉數快識別碼為 7 至 9 位數字。',
  },
  'payment.payee.addNewBankAccountNumber.placeholder': { en: 'Account number', zh: '戶口號碼' },
  'payment.payee.addNewBankAccountNumber.invalidFormat': {
    en: 'Use letters and digits only.',
    zh: '只可輸入英文字母及數字。',
  },
  'payment.payee.addNewBankAccountNumber.kivLength': {
    en: 'A Kiv account number has 9 digits, or 12 with the branch code.',
    zh: 'Kiv 戶口號碼為 9 位數字，連分行編號則為 12 位。',
  },
  'payment.payee.addNewBankAccountNumber.notFound': {
    en: 'There’s no Kiv account with this number.',
    zh: '找不到此號碼的 Kiv 戶口。',
  },
  'payment.payee.addNewBankAccountHolderName.placeholder': { en: 'Account holder’s name', zh: '戶口持有人姓名' },
  'payment.payee.addNewBankAccountHolderName.unchecked': {
    en: 'Banks only go by the number, so check it again.',
    zh: '銀行只按戶口號碼入賬，請再次核對。',
  },
  'payment.payee.addNewBankAccountHolderName.invalid': {
    en: 'This name has characters that banks don’t accept.',
    zh: '姓名包含銀行不接受的字元。',
  },
  'cards.pin.validation.consecutiveness': {
    en: 'Don’t use digits in sequence, such as 123.',
    zh: '請勿使用連續數字，例如 123。',
  },
  'payment.adhoc.input': { en: 'Name, mobile or email', zh: '名稱、手機號碼或電郵' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
