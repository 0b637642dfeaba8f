import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.foundingMerchants.title': { en: 'Founding merchants', zh: '創始合作商戶' },
  'discover.foundingMerchants.all': { en: 'All', zh: '全部' },
  'discover.foundingMerchants.category.Connectivity': { en: 'Connectivity', zh: '通訊' },
  'discover.foundingMerchants.category.Convenience': { en: 'Groceries', zh: '日常購物' },
  'discover.foundingMerchants.category.Dining': { en: 'Dining', zh: '餐飲' },
  'discover.foundingMerchants.category.Entertainment': { en: 'Entertainment', zh: '娛樂' },
  'discover.foundingMerchants.category.Lifestyle': { en: 'Lifestyle', zh: '生活' },
  'discover.foundingMerchants.category.Travel': { en: 'Travel', zh: '旅遊' },
  'discover.foundingMerchants.closing': {
    en: 'They were with us from the first day.',
    zh: '他們由第一天起與我們同行。',
  },
  'discover.foundingMerchants.footnote': {
    en: 'Offers are made by the merchants and may change.',
    zh: '優惠由商戶提供，或會更改。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
