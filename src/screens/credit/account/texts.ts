/*
 * Defines the English and Chinese texts for the credit account's figures, its FPS entry and the
 * FPS introduction drawer, and adds their keys to the shared Texts type.
 * FpsWithKivCreditIntroDrawer imports it for its effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The names in braces are filled from the fee object in that drawer, so allowance, rate and
 * minimum must be spelt alike there and in both languages. The rate arrives with its per cent
 * sign, so the texts add none.
 */
const texts = defineTexts({
  'lending.creditAccount.available': { en: 'Available credit', zh: '可用信貸額' },
  'lending.creditAccount.onHold': { en: 'On hold', zh: '暫停使用' },
  'lending.creditAccount.creditSpent': { en: 'Credit spent', zh: '已用信貸額' },
  'lending.creditAccount.loans': { en: 'Loans', zh: '貸款結欠' },
  'lending.creditAccount.setAside': { en: 'Set aside for a loan', zh: '為貸款申請預留' },
  'lending.creditAccount.limit': { en: 'Credit limit', zh: '信貸額' },
  'lending.creditAccount.statements': { en: 'Statements', zh: '月結單' },
  'lending.checkAlso.fps.title': { en: 'FPS with Kiv Credit', zh: '以 Kiv 信貸作轉數快轉賬' },
  'lending.checkAlso.fps.description': {
    en: 'Pay people and shops that take no cards',
    zh: '向不收卡的人士及商戶付款',
  },
  'lending.fpsIntro.pay.title': { en: 'Pay anybody', zh: '向任何人付款' },
  'lending.fpsIntro.pay.text': {
    en: 'Start a transfer and choose Kiv Credit as the account to pay from.',
    zh: '轉賬時選擇 Kiv 信貸為付款戶口即可。',
  },
  'lending.fpsIntro.repay.title': { en: 'Repay with your statement', zh: '隨月結單還款' },
  'lending.fpsIntro.repay.text': {
    en: 'The transfer appears on your next statement, like a purchase.',
    zh: '轉賬會如簽賬一樣，列於下期月結單。',
  },
  'lending.fpsIntro.fee.title': { en: 'What it costs', zh: '收費' },
  'lending.fpsIntro.fee.allowance': {
    en: 'The first {allowance} each month is fee-free. Above that it costs {rate}, at least {minimum}.',
    zh: '每月首 {allowance} 免手續費，其後收取 {rate}，最低 {minimum}。',
  },
  'lending.fpsIntro.fee.text': {
    en: 'Each transfer costs {rate}, at least {minimum}.',
    zh: '每次轉賬收取 {rate}，最低 {minimum}。',
  },
});

/**
 * Merges the keys into Texts, so a key removed above becomes a type error where it is still used.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
