import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.travel.productDetail.name': { en: 'Travel Pick & Go', zh: '旅遊保' },
  'insurance.travel.productDetail.title': { en: 'Pack lighter, worry less', zh: '輕鬆出發，安心暢遊' },
  'insurance.travel.productDetail.description': {
    en: 'Medical bills, delays and lost bags, covered in minutes.',
    zh: '醫療費用、旅程延誤及行李遺失，幾分鐘即獲保障。',
  },
  'insurance.travel.productDetail.zephyrPromotion': {
    en: 'Buy this month and get 200 Zephyr miles the day after your cover begins.',
    zh: '本月投保，保障生效翌日即獲 200 Zephyr 里數。',
  },

  'insurance.travel.quote.total': { en: 'Total, with levy', zh: '總額（連徵費）' },
  'insurance.travel.quote.discount': { en: 'Save {amount}', zh: '節省 {amount}' },
  'insurance.travel.quote.needsDates': { en: 'Pick your dates to see the price.', zh: '選擇日期即可查看保費。' },
  'insurance.travel.quote.needsRegion': { en: 'Choose a region to see the price.', zh: '選擇地區即可查看保費。' },
  'insurance.travel.quote.addOnPromotion': { en: '{amount} off your add-ons', zh: '附加保障已減 {amount}' },
  'insurance.travel.cta.review': { en: 'Review', zh: '核對資料' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
