/*
 * Defines the English and Chinese wording of the payment holiday application, from its
 * introduction to a decline and two kinds of rejection. `PaymentHolidaysForBalanceTransferScreen`
 * builds these keys from a prefix, so a search for a full key doesn't find its use there.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Four placeholders are filled in from outside: `{months}` and `{fee}` in the introduction,
 * `{from}` and `{to}` in the message about the amount. Each must keep its name in both languages,
 * but may stand wherever the sentence needs it.
 */
const texts = defineTexts({
  'lending.paymentHolidaysForBalanceTransfer.title': { en: 'Payment holiday', zh: '還款假期' },
  'lending.paymentHolidaysForBalanceTransfer.application.intro.title': {
    en: 'Pay the bill now, repay later',
    zh: '賬單即時繳，稍後才還款',
  },
  'lending.paymentHolidaysForBalanceTransfer.application.intro.description': {
    en: 'We pay your bill today, and you take {months} months off before repaying. No interest, just a one-time fee of {fee}.',
    zh: '我們今日為你繳付賬單，你可享 {months} 個月還款假期。免利息，只收一次性手續費 {fee}。',
  },
  'lending.paymentHolidaysForBalanceTransfer.application.decline.title': {
    en: 'We can’t offer this payment holiday',
    zh: '還款假期申請未獲批核',
  },
  'lending.paymentHolidaysForBalanceTransfer.application.decline.description': {
    en: 'Your bill hasn’t been paid, so please pay it another way. Nothing has been charged.',
    zh: '你的賬單尚未繳付，請以其他方式繳費。你毋須付費。',
  },
  'lending.paymentHolidaysForBalanceTransfer.error.invalidAmount.title': {
    en: 'The merchant didn’t accept this amount',
    zh: '商戶不接受此金額',
  },
  'lending.paymentHolidaysForBalanceTransfer.error.invalidAmount.description': {
    en: 'Check it against your bill. It must be from {from} to {to}.',
    zh: '請核對賬單。金額須介乎 {from} 至 {to}。',
  },
  'lending.paymentHolidaysForBalanceTransfer.error.invalidAccount.title': {
    en: 'The merchant didn’t accept this account',
    zh: '商戶不接受此賬戶',
  },
  'lending.paymentHolidaysForBalanceTransfer.error.invalidAccount.description': {
    en: 'Check the number against your bill. Some accounts can’t be paid on credit.',
    zh: '請核對賬單上的號碼。部分賬戶不接受以信貸繳費。',
  },
});

/**
 * Derived from `texts`, so the type and the wording can't drift apart.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
