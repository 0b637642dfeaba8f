/*
 * Words the two obstacles met on entering a transfer, in both languages: a used-up daily limit and
 * accounts with nothing to pay from.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Four limit texts cover the combinations of two remedies. `description` offers registering the
 * payee and changing limits, `ceiling` only registering, and the `noRegistration` variants leave
 * registering out of each. `allSpent` offers neither. The middle part of the balance keys matches
 * the values of `InsufficientBalanceKind`, so a new kind needs its own title, description and
 * button label. Only the `FX_ACCOUNTS` title and description take `{currency}`.
 */
const texts = defineTexts({
  'payment.limitGate.title': { en: 'Today’s limit is used up', zh: '今日限額已用完' },
  'payment.limitGate.description': {
    en: 'You can’t send any more to non-registered payees today. Register this payee, change your limits, or try again tomorrow.',
    zh: '今日已不能再轉賬給未登記收款人。你可以登記此收款人、更改限額，或明日再試。',
  },
  'payment.limitGate.ceiling': {
    en: 'You can’t send any more to non-registered payees today. Register this payee, or try again tomorrow.',
    zh: '今日已不能再轉賬給未登記收款人。你可以登記此收款人，或明日再試。',
  },
  'payment.limitGate.description.noRegistration': {
    en: 'You can’t send any more to non-registered payees today. Change your limits, or try again tomorrow.',
    zh: '今日已不能再轉賬給未登記收款人。你可以更改限額，或明日再試。',
  },
  'payment.limitGate.ceiling.noRegistration': {
    en: 'You can’t send any more to non-registered payees today. Please try again tomorrow.',
    zh: '今日已不能再轉賬給未登記收款人，請明日再試。',
  },
  'payment.limitGate.allSpent': {
    en: 'You’ve sent the most that you can in a day. Please try again tomorrow.',
    zh: '今日轉賬金額已達每日上限，請明日再試。',
  },
  'payment.limitGate.cta': { en: 'Change limits', zh: '更改限額' },
  'payment.insufficientBalance.FX_ACCOUNTS.title': { en: 'You have no {currency} yet', zh: '你未持有 {currency}' },
  'payment.insufficientBalance.FX_ACCOUNTS.description': {
    en: 'Exchange some money into {currency}, then make this transfer.',
    zh: '請先兌換 {currency}，再進行此轉賬。',
  },
  'payment.insufficientBalance.FX_ACCOUNTS.cta': { en: 'Exchange money', zh: '兌換貨幣' },
  'payment.insufficientBalance.ALL_ACCOUNTS.title': { en: 'There’s nothing to send yet', zh: '戶口沒有可用結餘' },
  'payment.insufficientBalance.ALL_ACCOUNTS.description': {
    en: 'Add money to your account, then make this transfer.',
    zh: '請先存入款項，再進行此轉賬。',
  },
  'payment.insufficientBalance.ALL_ACCOUNTS.cta': { en: 'Add money', zh: '存入款項' },
});

/**
 * Makes these keys part of the type shared by all text tables.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
