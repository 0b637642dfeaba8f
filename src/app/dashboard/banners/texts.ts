/*
 * Defines the English and Chinese texts of the time deposit banner and adds their keys to the
 * shared text type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dashboard.banner.timeDeposit.title': { en: 'Up to **{rate}** p.a.', zh: '年利率高達 **{rate}**' },
  'dashboard.banner.timeDeposit.subtitle': { en: 'on {currency} time deposits', zh: '{currency} 定期存款優惠' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
