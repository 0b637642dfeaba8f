/*
 * Defines the wording for a payee's default bank, for FPS and for mainland payments, and adds the
 * keys to the Texts type. The texts are there once this module has been imported.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.bankCodes.defaultBank': { en: 'Default bank', zh: '預設銀行' },
  'payment.bankCodes.defaultBank.description': {
    en: 'The bank that the payee has chosen for FPS payments',
    zh: '收款人為轉數快選定的收款銀行',
  },
  'payment.bankCodes.crossBorder.defaultBank': { en: 'Default mainland bank', zh: '預設內地銀行' },
  'payment.bankCodes.crossBorder.defaultBank.description': {
    en: 'The bank that the payee has linked to this mobile number',
    zh: '收款人以此手機號碼綁定的銀行',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
