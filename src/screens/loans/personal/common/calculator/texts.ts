/*
 * Defines the calculator's two amount errors in English and Chinese; placeholders in braces must
 * match the parameters given by useAmountError.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'personalLoan.balcon.application.calculator.error.multiplyBy': {
    en: 'Enter a multiple of {multiplyFactor} {currency}.',
    zh: '請輸入 {multiplyFactor} {currency} 的倍數。',
  },
  'personalLoan.balcon.application.calculator.error.amount': {
    en: 'Enter an amount from {minAmount} to {maxAmount} {currency}.',
    zh: '請輸入 {minAmount} 至 {maxAmount} {currency} 的金額。',
  },
});

/**
 * Merges the keys into the shared Texts interface.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
