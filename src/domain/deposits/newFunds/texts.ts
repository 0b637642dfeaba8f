import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dashboard.banner.newFund.title': { en: 'Up to **{rate}** p.a.', zh: '年利率高達 **{rate}**' },
  'dashboard.banner.newFund.subtitle': {
    en: 'on new {currency} funds with Ramplet',
    zh: 'Ramplet {currency} 新資金獎賞',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
