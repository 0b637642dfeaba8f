/*
 * Defines the English and Chinese wording for the accident product outside the plan cards: its
 * name, the introduction after onboarding, the overview, the premium footer and the confirmation
 * page. Importing the module runs `defineTexts`, and the declaration at the end makes the keys
 * known to the type system. The detail screen presenter imports it for that effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Keys are flat strings, so `confirm.period` can be a text itself and also the start of
 * `confirm.period.value`. The overview items end in 1 to 4 to match the numbers the presenter
 * loops over; each needs a `line1` and a `line2`. Placeholders such as `{termsAndConditions}`
 * stand at different points in the two languages, so code that fills them can't rely on their
 * position. The sums of 1,500,000 and 15,000 HKD repeat the `max` amounts in the plan texts and
 * have to change with them.
 */
const texts = defineTexts({
  'insurance.personalAccident.name': { en: 'Accident Cushion', zh: '意外保' },
  'insurance.common.getCoverageToday': { en: 'Get covered today', zh: '即日獲得保障' },
  'insurance.postOnboarding.drawer.offer.title': { en: 'Accident Cushion', zh: '意外保' },
  'insurance.postOnboarding.signupNow': {
    en: 'A softer landing when life trips you up. Apply in a minute.',
    zh: '意外難料，有備無患。一分鐘即可投保。',
  },
  'insurance.postOnboarding.bulletPoint.1.description': { en: 'No medical, no paperwork', zh: '毋須驗身，毋須交文件' },
  'insurance.postOnboarding.bulletPoint.2.description': {
    en: 'Pay monthly, cancel any time',
    zh: '按月繳費，隨時取消',
  },
  'insurance.postOnboarding.bulletPoint.3.description': {
    en: 'Covered day and night, worldwide',
    zh: '全球 24 小時保障',
  },

  'insurance.personalAccident.productDetail.overview.title': { en: 'At a glance', zh: '計劃概覽' },
  'insurance.personalAccident.overviewListItem.line1.1': { en: 'Lump sum up to', zh: '一筆過賠償高達' },
  'insurance.personalAccident.overviewListItem.line2.1': { en: '1,500,000 HKD', zh: '1,500,000 HKD' },
  'insurance.personalAccident.overviewListItem.line1.2': { en: 'Medical bills up to', zh: '醫療費用高達' },
  'insurance.personalAccident.overviewListItem.line2.2': { en: '15,000 HKD', zh: '15,000 HKD' },
  'insurance.personalAccident.overviewListItem.line1.3': { en: 'Covered', zh: '保障範圍' },
  'insurance.personalAccident.overviewListItem.line2.3': { en: 'Worldwide', zh: '遍及全球' },
  'insurance.personalAccident.overviewListItem.line1.4': { en: 'Apply at age', zh: '投保年齡' },
  'insurance.personalAccident.overviewListItem.line2.4': { en: '18 to 65', zh: '18 至 65 歲' },

  'insurance.personalAccident.cta.totalPremium': { en: 'Premium', zh: '保費' },
  'insurance.personalAccident.cta.perMonth': { en: 'a month', zh: '每月' },
  'insurance.personalAccident.cta.choosePlan': { en: 'Choose a plan to continue', zh: '請先選擇計劃' },

  'insurance.personalAccident.confirm.title': { en: 'Check your cover', zh: '核對保障內容' },
  'insurance.personalAccident.confirm.plan': { en: 'Plan', zh: '計劃' },
  'insurance.personalAccident.confirm.insured': { en: 'Insured person', zh: '受保人' },
  'insurance.personalAccident.confirm.occupation': { en: 'Occupation', zh: '職業' },
  'insurance.personalAccident.confirm.period': { en: 'Cover', zh: '保障期' },
  'insurance.personalAccident.confirm.period.value': {
    en: 'A year from today, renewed every year',
    zh: '即日起一年，每年自動續保',
  },
  'insurance.common.promotion': { en: 'Offer', zh: '優惠' },
  'insurance.common.cta.PremiumBreakdown': { en: 'What you pay', zh: '保費詳情' },
  'insurance.personalAccident.cta.freePaymentPeriod': { en: 'First {freeMonths} months', zh: '首 {freeMonths} 個月' },
  'insurance.personalAccident.cta.paymentPeriod': { en: 'Regular monthly premium', zh: '每月正價保費' },
  'insurance.keyValue.promotionAmount': { en: '{amount} back', zh: '回贈 {amount}' },
  'insurance.keyValue.promotionAmount.notEligible': { en: 'Not eligible', zh: '不適用' },
  'insurance.keyValue.promotionAmount.notEligible.desc': {
    en: '{termsAndConditions} explain why',
    zh: '詳情請參閱{termsAndConditions}',
  },
  'insurance.keyValue.applyTnC': { en: '{termsAndConditions} apply', zh: '受{termsAndConditions}約束' },
  'insurance.keyValue.termsAndConditions': { en: 'Terms', zh: '條款及細則' },
});

/**
 * Adds these keys to the same `Texts` interface that the plan texts extend, with the type derived
 * from the object above.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
