/*
 * Registers the wording of the page for changing the payment method, in English and Chinese, and
 * adds its keys to the Texts type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The keys ending in CREDIT and CASH are not written out where they are used. The page builds them
 * from the value of each option, so a further payment method needs a text here whose key ends in
 * exactly that value.
 */
const texts = defineTexts({
  'insurance.changePayment.title': { en: 'Change how you pay', zh: '更改付款方式' },
  'insurance.changePayment.description': {
    en: 'Choose where the premiums of this policy come from. An overdue premium is taken straight away.',
    zh: '請選擇此保單的付款方式。如有逾期保費，我們會即時收取。',
  },
  'insurance.changePayment.consent': {
    en: 'I allow Kiv to take the premiums of this policy this way.',
    zh: '我授權 Kiv 以此方式收取此保單的保費。',
  },
  'insurance.changePayment.onlyOne': {
    en: 'You could also pay with Kiv Credit.',
    zh: '開立 Kiv 信貸後，你亦可以 Kiv 信貸繳付保費。',
  },
  'insurance.changePayment.CREDIT': { en: 'Added to your monthly statement', zh: '計入你的月結單' },
  'insurance.changePayment.CASH': { en: 'Taken from your HKD balance', zh: '從港元結餘扣除' },
  'insurance.changePayment.saved': { en: 'Payment method changed', zh: '已更改付款方式' },
  'insurance.changePayment.payOverdue': { en: 'Pay the overdue premium', zh: '繳付逾期保費' },
  'insurance.changePayment.tried': {
    en: 'We’ve tried to take the premium. The policy shows the result.',
    zh: '我們已嘗試再次收取保費，結果載於保單內。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
