/*
 * Holds the wording around the amount of a payment: what is left of a limit, the button for
 * raising it, and a message for each code that getAmountError can return. useValidatePaymentAmount
 * joins 'payment.amount.error.' and the code into a key, so a code and its key must be renamed
 * together. It hands over the same figures whichever text is chosen: balance, fee, remaining and
 * max. Each text uses the ones it needs.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Serves two codes, AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT and AMOUNT_EXCEEDS_MAX_LIMIT. {remaining}
 * follows the present daily limit and {max} the highest one, so with nothing sent a customer may
 * read 90,000 left and 100,000 as the most.
 */
const OVER_MAX = {
  en: 'Your limits leave {remaining}. The most in a day is {max}.',
  zh: '你現時的限額尚餘 {remaining}，每日上限為 {max}。',
};
/**
 * This payee is saved already and needs only registering; the text for new payees asks for both
 * steps.
 */
const OVER_MAX_SAVED = {
  en: 'Your limits leave {remaining} for non-registered payees. Register this payee to send more.',
  zh: '你向未登記收款人轉賬的限額尚餘 {remaining}。登記此收款人即可轉賬更多。',
};
const OVER_MAX_NEW = {
  en: 'Your limits leave {remaining} for non-registered payees. Save and register this payee to send more.',
  zh: '你向未登記收款人轉賬的限額尚餘 {remaining}。儲存並登記此收款人即可轉賬更多。',
};

/**
 * registrationLocked is not a code of getAmountError: it replaces the advice to register a payee
 * when the customer has locked registration. The dailyLimit texts are for payments on a later day,
 * where {remaining} is worked out as if nothing had been sent.
 */
const texts = defineTexts({
  'payment.amount.remainingLimit': { en: '{remaining} left of today’s limit', zh: '今日剩餘限額 {remaining}' },
  'payment.amount.remainingLimit.nonRegisteredPayee': {
    en: '{remaining} left of today’s limit for non-registered payees',
    zh: '今日未登記收款人剩餘限額 {remaining}',
  },
  'payment.amount.dailyLimit': { en: 'Daily limit: {remaining}', zh: '每日限額 {remaining}' },
  'payment.amount.dailyLimit.nonRegisteredPayee': {
    en: 'Daily limit for non-registered payees: {remaining}',
    zh: '未登記收款人每日限額 {remaining}',
  },
  'payment.amount.raiseLimit': { en: 'Raise limit', zh: '提高限額' },
  'payment.amount.error.SPENT_EQUALS_MAX_LIMIT': {
    en: 'You’ve reached the most you can send today.',
    zh: '今日轉賬金額已達上限。',
  },
  'payment.amount.error.AMOUNT_EXCEEDS_ACCOUNT_BALANCE_WITH_FEE': {
    en: 'Not enough in this account: it has {balance} for the amount and any fee.',
    zh: '此戶口結餘為 {balance}，不足以支付金額及任何手續費。',
  },
  'payment.amount.error.AMOUNT_EXCEEDS_CREDIT_LIMIT_WITH_FEE': {
    en: 'With the fee of {fee}, this is over your available credit of {balance}.',
    zh: '連同手續費 {fee}，已超出可用信貸額 {balance}。',
  },
  'payment.amount.error.AMOUNT_EXCEEDS_CREDIT_LIMIT': {
    en: 'This is over your available credit of {balance}.',
    zh: '已超出可用信貸額 {balance}。',
  },
  'payment.amount.error.AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT': OVER_MAX,
  'payment.amount.error.AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT_SAVED_PAYEE': OVER_MAX_SAVED,
  'payment.amount.error.AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT_NON_REGISTERED_PAYEE': OVER_MAX_NEW,
  'payment.amount.error.AMOUNT_EXCEEDS_MAX_LIMIT': OVER_MAX,
  'payment.amount.error.AMOUNT_EXCEEDS_MAX_LIMIT_SAVED_PAYEE': OVER_MAX_SAVED,
  'payment.amount.error.AMOUNT_EXCEEDS_MAX_LIMIT_NON_REGISTERED_PAYEE': OVER_MAX_NEW,
  'payment.amount.error.registrationLocked': {
    en: 'Your limits leave {remaining} for non-registered payees, and you’ve locked the registration of payees.',
    zh: '你向未登記收款人轉賬的限額尚餘 {remaining}，而你已鎖定收款人登記。',
  },
  'payment.amount.error.SPENT_EXCEEDS_DAILY_LIMIT': {
    en: 'You’ve already sent more than your daily limit today.',
    zh: '今日轉賬金額已超出你的每日限額。',
  },
  'payment.amount.error.AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT': {
    en: 'Your daily limit allows {remaining} more.',
    zh: '你的每日限額尚餘 {remaining}。',
  },
  'payment.amount.error.AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE': {
    en: 'Your limit for non-registered payees allows {remaining} more.',
    zh: '你的未登記收款人限額尚餘 {remaining}。',
  },
  'payment.amount.error.SPENT_EQUALS_DAILY_LIMIT': { en: 'Today’s limit is used up.', zh: '今日限額已用完。' },
  'payment.amount.error.SPENT_EQUALS_DAILY_LIMIT_NON_REGISTERED_PAYEE': {
    en: 'Today’s limit for non-registered payees is used up.',
    zh: '今日的未登記收款人限額已用完。',
  },
});

/**
 * Merges the keys above into the shared Texts interface.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
