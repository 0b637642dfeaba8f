import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.review.unanswered': { en: 'Still to answer', zh: '尚未填寫' },
  'onboarding.review.none': { en: 'None', zh: '不接收' },
  'onboarding.review.product': { en: 'Product', zh: '產品' },
  'onboarding.review.product.label': { en: 'You’re opening', zh: '申請開立' },
  'onboarding.review.card': { en: 'Your card', zh: '你的卡' },
  'onboarding.review.card.name': { en: 'Name on the card', zh: '卡上姓名' },
  'onboarding.review.residentialAddress': { en: 'Home address', zh: '住址' },
  'onboarding.review.mailingAddress': { en: 'Mailing address', zh: '通訊地址' },
  'onboarding.review.mailingAddress.same': { en: 'Same as home address', zh: '與住址相同' },
  'onboarding.review.address': { en: 'Address', zh: '地址' },
  'onboarding.review.birthplace': { en: 'Place of birth', zh: '出生地' },
  'onboarding.review.nationalities': { en: 'Nationality', zh: '國籍' },
  'onboarding.review.usPerson': { en: 'US person', zh: '美國人士' },
  'onboarding.review.taxResidency': { en: 'Tax residency', zh: '稅務居民身份' },
  'onboarding.review.occupation': { en: 'Occupation', zh: '職業' },
  'onboarding.review.occupation.label': { en: 'Work or studies', zh: '工作或就學' },
  'onboarding.review.sourceOfIncome': { en: 'Income', zh: '收入' },
  'onboarding.review.sourceOfFund': { en: 'Source of funds', zh: '資金來源' },
  'onboarding.review.sources': { en: 'Comes from', zh: '來源' },
  'onboarding.review.purpose': { en: 'Use of the account', zh: '戶口用途' },
  'onboarding.review.purpose.label': { en: 'For', zh: '用途' },
  'onboarding.review.transactions': { en: 'Expected activity', zh: '預計交易' },
  'onboarding.review.marketing': { en: 'Offers', zh: '優惠資訊' },
  'onboarding.review.marketing.label': { en: 'Sent by', zh: '接收渠道' },
  'onboarding.review.language.label': { en: 'App language', zh: '應用程式語言' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
