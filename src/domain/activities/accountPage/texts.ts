/*
 * Gives the English and Chinese texts of the account header, where `{balance}` takes an amount
 * already formatted.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.detail.availableBalance': { en: 'Available balance', zh: '可用結餘' },
  'accounts.balance.hkdInfo.header': { en: 'About {balance}', zh: '約 {balance}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
