/*
 * Defines the English and Chinese wording for the accident bullet points and the annual premium
 * drawer. Both components import it for its side effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The bullet keys are put together at run time, so a search for a full key won't find where it is
 * used. `{thisYear}` and `{nextYear}` must match the names the drawer passes, in both languages.
 */
const texts = defineTexts({
  'insurance.productBullets.accident.title': { en: 'A lump sum after a serious accident', zh: '嚴重意外一筆過賠償' },
  'insurance.productBullets.accident.description': {
    en: 'For accidental death or permanent disability.',
    zh: '保障意外身故或永久傷殘。',
  },
  'insurance.productBullets.medical.title': { en: 'Medical bills paid back', zh: '醫療費用實報實銷' },
  'insurance.productBullets.medical.description': {
    en: 'Doctors, hospitals, physiotherapy and bonesetters.',
    zh: '包括門診、住院、物理治療及跌打。',
  },
  'insurance.productBullets.worldwide.title': { en: 'Day and night, worldwide', zh: '全球 24 小時保障' },
  'insurance.productBullets.worldwide.description': {
    en: 'At work, at play and on holiday.',
    zh: '無論工作、運動或旅遊，同樣受保。',
  },
  'insurance.common.annualPremium': { en: 'Annual premium', zh: '全年保費' },
  'insurance.policyDetail.upcomingPremiumInformation': {
    en: 'You pay {thisYear} HKD in this policy year and, if it renews, {nextYear} HKD in the next. The levy is included, and premiums are monthly.',
    zh: '本保單年度的保費為 {thisYear} HKD；如續保，下一年度為 {nextYear} HKD。保費按月繳付，已包括保費徵費。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
