/*
 * Defines the English and Chinese texts for the total balance and its hide and show control, and
 * adds their keys to the shared Texts type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.general.liveBalance.totalAsset': { en: 'Total assets', zh: '總資產' },
  'accounts.general.liveBalance.totalBalance': { en: 'Total balance', zh: '總結餘' },
  'accounts.general.liveBalance.hide': { en: 'Hide balances', zh: '隱藏結餘' },
  'accounts.general.liveBalance.show': { en: 'Show balances', zh: '顯示結餘' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
