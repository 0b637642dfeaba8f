/*
 * Holds the wording for the questions on account use in English and Chinese: the purposes, the
 * expected amounts and numbers of transactions, and the sources of money. Many keys are put
 * together at run time from a prefix and a value of the schema, so the table has to follow the
 * names used there. The declaration at the end makes the keys part of the shared Texts interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A search for a full key such as onboarding.volumeRange.UP_TO_30 finds no direct use, because the
 * inputs build it from the range; such entries are still needed. The wording spells out the lower
 * bound that the name leaves out: 60,000 HKD belongs to UNDER_200K, shown as 50,000 to 199,999,
 * and 11 transactions belong to UP_TO_30. Purposes share their prefix with title, description and
 * footer, so no purpose can take one of those names.
 */
const texts = defineTexts({
  'onboarding.accountPurpose.title': { en: 'What will you use Kiv for?', zh: '你會怎樣使用 Kiv 戶口？' },
  'onboarding.accountPurpose.description': { en: 'Choose all that apply.', zh: '可選多項。' },
  'onboarding.accountPurpose.footer': {
    en: 'Your answer doesn’t limit what you can do with your account.',
    zh: '你的答案不會限制戶口的功能。',
  },
  'onboarding.accountPurpose.savings': { en: 'Saving', zh: '儲蓄' },
  'onboarding.accountPurpose.transactions': { en: 'Everyday spending', zh: '日常消費' },
  'onboarding.accountPurpose.payment': { en: 'Paying bills', zh: '繳付賬單' },
  'onboarding.accountPurpose.payroll': { en: 'Receiving my salary', zh: '收取薪金' },
  'onboarding.accountPurpose.investments': { en: 'Investing', zh: '投資' },
  'onboarding.accountPurpose.loan': { en: 'Borrowing', zh: '借貸' },
  'onboarding.accountPurpose.instalment': { en: 'Paying by instalments', zh: '分期付款' },
  'onboarding.accountPurpose.sharedAccount': { en: 'Sharing an account', zh: '共享戶口' },
  'onboarding.accountPurpose.globalTransfer': { en: 'Sending money abroad', zh: '海外匯款' },
  'onboarding.accountPurpose.travel': { en: 'Travel', zh: '旅遊' },
  'onboarding.accountPurpose.family': { en: 'Supporting my family', zh: '供養家人' },
  'onboarding.accountPurpose.housing': { en: 'Rent or buying a home', zh: '租樓或置業' },
  'onboarding.accountPurpose.work': { en: 'Working in Hong Kong', zh: '在港工作' },
  'onboarding.accountPurpose.study': { en: 'Studying', zh: '升學' },
  'onboarding.accountPurpose.immigration': { en: 'Moving to Hong Kong', zh: '移居香港' },
  'onboarding.accountPurpose.others': { en: 'Something else', zh: '其他用途' },
  'onboarding.accountPurpose.others.placeholder': { en: 'Tell us in a few words', zh: '請簡單說明' },

  'onboarding.anticipatedTransaction.title': { en: 'How busy will your account be?', zh: '你預計戶口有多少交易？' },
  'onboarding.anticipatedTransaction.description': {
    en: 'A rough idea is enough. It helps us notice anything unusual.',
    zh: '大約估計即可，這有助我們察覺異常交易。',
  },
  'onboarding.anticipatedTransaction.amount': { en: 'Money in and out each month', zh: '每月交易總額' },
  'onboarding.anticipatedTransaction.volume': { en: 'Transactions each month', zh: '每月交易次數' },
  'onboarding.amountRange.UNDER_50K': { en: 'Under 50,000 HKD', zh: '少於 50,000 HKD' },
  'onboarding.amountRange.UNDER_200K': { en: '50,000 to 199,999 HKD', zh: '50,000 至 199,999 HKD' },
  'onboarding.amountRange.UNDER_500K': { en: '200,000 to 499,999 HKD', zh: '200,000 至 499,999 HKD' },
  'onboarding.amountRange.UNDER_1M': { en: '500,000 to 999,999 HKD', zh: '500,000 至 999,999 HKD' },
  'onboarding.amountRange.FROM_1M': { en: '1,000,000 HKD or more', zh: '1,000,000 HKD 或以上' },
  'onboarding.volumeRange.UP_TO_10': { en: 'Up to 10', zh: '10 次或以下' },
  'onboarding.volumeRange.UP_TO_30': { en: '11 to 30', zh: '11 至 30 次' },
  'onboarding.volumeRange.UP_TO_100': { en: '31 to 100', zh: '31 至 100 次' },
  'onboarding.volumeRange.OVER_100': { en: 'More than 100', zh: '多於 100 次' },

  'onboarding.sourceOfFund.title': { en: 'Where will your money come from?', zh: '戶口的資金來自哪裏？' },
  'onboarding.sourceOfFund.description': {
    en: 'Choose every source of the money that you’ll pay in.',
    zh: '請選擇你將存入款項的所有來源。',
  },
  'onboarding.sourceOfFund.SALARY': { en: 'Salary', zh: '薪金' },
  'onboarding.sourceOfFund.SAVINGS': { en: 'Savings', zh: '儲蓄' },
  'onboarding.sourceOfFund.BUSINESS': { en: 'My business', zh: '業務收入' },
  'onboarding.sourceOfFund.INVESTMENTS': { en: 'Investment returns', zh: '投資回報' },
  'onboarding.sourceOfFund.PROPERTY': { en: 'Rent or a property sale', zh: '租金或出售物業' },
  'onboarding.sourceOfFund.FAMILY': { en: 'My family', zh: '家人資助' },
  'onboarding.sourceOfFund.INHERITANCE': { en: 'An inheritance or a gift', zh: '遺產或饋贈' },
  'onboarding.sourceOfFund.PENSION': { en: 'Pension', zh: '退休金' },
});

/**
 * Taking the type from the table lets the compiler check composed keys as well: a purpose, range
 * or source without an entry here shows up as a type error where its text is requested, provided
 * the key is typed.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
