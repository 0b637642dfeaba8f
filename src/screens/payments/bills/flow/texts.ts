import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const OVER_MAX = {
  en: 'Your daily limit leaves {remaining}. The most in a day is {maxLimit}.',
  zh: '你的每日限額尚餘 {remaining}，每日上限為 {maxLimit}。',
};

const texts = defineTexts({
  'payment.billPayment.title': { en: 'Pay a bill', zh: '繳費' },
  'payment.billPayment.confirm.title': { en: 'Check your payment', zh: '核對繳費資料' },
  'payment.billPayment.confirm.later': {
    en: 'The merchant may get it two working days later.',
    zh: '商戶或需兩個工作天才收到款項。',
  },
  'payment.billPayment.confirm.save': { en: 'Save this bill for next time', zh: '儲存此賬單，方便下次繳付' },
  'payment.billPayment.details.belowLimit': {
    en: 'This bill takes at least {amountWithCurrency}.',
    zh: '此賬單最少須繳付 {amountWithCurrency}。',
  },
  'payment.billPayment.details.exceedsBillLimit': {
    en: 'This bill takes at most {amountWithCurrency} at a time.',
    zh: '此賬單每次最多可繳付 {amountWithCurrency}。',
  },
  'payment.billPayment.amount.AMOUNT_EXCEEDS_CREDIT_LIMIT': {
    en: 'That’s more than your available credit.',
    zh: '金額超出你的可用信貸額。',
  },
  'payment.billPayment.amount.AMOUNT_EXCEEDS_CREDIT_LIMIT_WITH_FEE': {
    en: 'With the fee of {fee}, that’s more than your available credit.',
    zh: '連同手續費 {fee}，金額超出你的可用信貸額。',
  },
  'payment.billPayment.amount.AMOUNT_EXCEEDS_ACCOUNT_BALANCE': {
    en: 'That’s more than this account holds.',
    zh: '金額超出此戶口的結餘。',
  },
  'payment.billPayment.amount.AMOUNT_EXCEEDS_MAX_LIMIT': OVER_MAX,
  'payment.billPayment.amount.AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT': OVER_MAX,
  'payment.billPayment.amount.AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT': {
    en: 'You have {remaining} left of today’s limit.',
    zh: '你今日的限額尚餘 {remaining}。',
  },
  'payment.billPayment.amount.FUTURE_AMOUNT_EXCEEDS_DAILY_LIMIT': {
    en: 'That’s above your daily limit of {dailyLimit}.',
    zh: '金額超出你的每日限額 {dailyLimit}。',
  },
  'payment.billPayment.amount.FUTURE_AMOUNT_EXCEEDS_BALANCE': {
    en: 'That’s more than this account has now. Add money before the day.',
    zh: '金額超出此戶口現時的可用金額，請在付款日前存入款項。',
  },
  'payment.billPayment.amount.FUTURE_AMOUNT_EXCEEDS_CREDIT': {
    en: 'That’s more than your available credit now. If it still is on the day, the bill won’t be paid.',
    zh: '金額超出你現時的可用信貸額；如付款當日仍然不足，將不會繳付此賬單。',
  },
  'payment.billPayment.amount.SPENT_EXCEEDS_DAILY_LIMIT': {
    en: 'Today’s payments are already above your limit of {dailyLimit}.',
    zh: '今日已付款項已超出你的限額 {dailyLimit}。',
  },
  'payment.billPayment.amount.SPENT_EQUALS_MAX_LIMIT': {
    en: 'You’ve reached today’s maximum. Choose a later date.',
    zh: '你已達今日的最高限額，請選擇較後日期。',
  },
  'payment.billPayment.amount.SPENT_EQUALS_DAILY_LIMIT': {
    en: 'You’ve used all of today’s limit of {dailyLimit}.',
    zh: '你已用盡今日的限額 {dailyLimit}。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
