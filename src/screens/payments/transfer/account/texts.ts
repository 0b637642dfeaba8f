/*
 * Holds the English and Chinese wording for choosing the account that a payment comes from, above
 * all the terms of paying on credit. defineTexts runs when the module is loaded, and the interface
 * at the end gives the same keys to the type checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Both languages of an entry carry the same placeholders, so one set of values serves either. The
 * body of promotionTnc writes HKD after {amount} itself, so a value that already has its currency
 * would show it twice.
 */
const texts = defineTexts({
  'payment.account.payFrom': { en: 'Pay from', zh: '付款戶口' },
  'payment.account.unavailable': { en: 'Unavailable', zh: '暫時未能使用' },
  'payment.account.terms': {
    en: 'From Kiv Credit, the first {allowance} each month is fee-free. Above that it costs {rate}, at least {minimum}.',
    zh: '以 Kiv 信貸轉賬，每月首 {allowance} 免手續費；超出部分收取 {rate}，最低 {minimum}。',
  },
  'payment.account.terms.campaign': {
    en: 'Transfers from Kiv Credit cost {rate}, at least {minimum}.',
    zh: '以 Kiv 信貸轉賬的手續費為 {rate}，最低 {minimum}。',
  },
  'payment.account.tnc.prefix': { en: 'Credit transfer terms', zh: '信貸轉賬條款' },
  'payment.account.tnc.body': {
    en: 'The amount and the fee use up your available credit and appear on your next statement. You pay no interest if you repay each statement in full and on time. Otherwise it is charged on all that you owe, by the day. To borrow or not to borrow? Borrow only if you can repay!',
    zh: '轉賬金額及手續費會佔用可用信貸額，並列於下期月結單。每期準時全數還款，毋須付息；否則須就全部欠款按日付息。借定唔借？還得到先好借！',
  },
  'payment.account.promotionTnc': { en: 'How to pay no fee', zh: '如何免付手續費' },
  'payment.account.promotionTnc.body': {
    en: 'Spend {amount} HKD by card from Kiv Credit within one calendar month, and you get an allowance for transfers without a fee. It starts afresh every month.',
    zh: '於同一曆月內以 Kiv 信貸簽賬滿 {amount} HKD，即可獲免手續費轉賬額度，並於每月重新計算。',
  },
  'payment.chooseAccount.bottom.creditAccount.ineligible': {
    en: 'Kiv Credit can’t be used for this transfer at the moment.',
    zh: '暫時未能以 Kiv 信貸進行此轉賬。',
  },
  'payment.account.splitInsight': {
    en: 'Pay by credit now, and split a larger payment into instalments later.',
    zh: '先以信貸付款，較大額的款項之後可申請分期。',
  },
});

/**
 * Interface merging: the keys are taken from the object above, so a new text needs no second entry
 * here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
