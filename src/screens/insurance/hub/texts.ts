/*
 * Holds the wording of the insurance hub in English and Chinese, from its headline to the
 * disclaimer. The headline and subline keys are grouped by the customer's situation: nothing
 * bought yet, an application in review, cover still to start, or cover in place. Modules that show
 * these texts import this one so that they are defined before use.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The product keys contain the product id in capitals, because useInsuranceProductCardMappingV2
 * inserts it as it stands: LIFE leads to "insurance.insuranceHub.product.LIFE.name". A single
 * active policy has its own subline, since "{count} active policies" would read wrongly for 1. The
 * in-review subline and the disclaimer make statements about charging and about who issues the
 * policies, so a change to either alters what customers are told, and both languages have to say
 * the same.
 */
const texts = defineTexts({
  'insurance.insuranceHub.title': { en: 'Kiv Insure', zh: 'Kiv 保險' },
  'insurance.insuranceHub.headline.offer': { en: 'Cover for the what-ifs', zh: '為萬一做好準備' },
  'insurance.insuranceHub.headline.covered': { en: 'Your cover is in place', zh: '你已投保' },
  'insurance.insuranceHub.headline.upcoming': { en: 'Covered from {date}', zh: '{date}起受保' },
  'insurance.insuranceHub.headline.inReview': { en: 'Your application is in review', zh: '正在審核你的申請' },
  'insurance.insuranceHub.subline.offer': {
    en: 'Apply in minutes. Claim online.',
    zh: '幾分鐘完成投保，網上即可索償。',
  },
  'insurance.insuranceHub.subline.inReview': {
    en: 'Nothing is charged until it is approved.',
    zh: '申請獲批後才會收取保費。',
  },
  'insurance.insuranceHub.subline.upcoming': { en: 'All set until then', zh: '一切已準備就緒' },
  'insurance.insuranceHub.subline.one': { en: '1 active policy', zh: '1 份有效保單' },
  'insurance.insuranceHub.subline.several': { en: '{count} active policies', zh: '{count} 份有效保單' },
  'insurance.insuranceHub.overviewButtons.documents': { en: 'Documents', zh: '保單文件' },
  'insurance.insuranceHub.overviewButtons.claims': { en: 'Claims', zh: '索償' },
  'insurance.insuranceHub.offers.first': { en: 'Find your cover', zh: '挑選你的保障' },
  'insurance.insuranceHub.offers.more': { en: 'Round out your cover', zh: '讓保障更全面' },
  'insurance.insuranceHub.product.TRAVEL.name': { en: 'Travel', zh: '旅遊' },
  'insurance.insuranceHub.product.TRAVEL.description': {
    en: 'Medical bills, delays and lost bags, for a trip or a year.',
    zh: '醫療費用、旅程延誤及行李遺失，單次或全年任你選。',
  },
  'insurance.insuranceHub.product.PERSONAL_ACCIDENT.name': { en: 'Accident', zh: '意外' },
  'insurance.insuranceHub.product.PERSONAL_ACCIDENT.description': {
    en: 'Cash when an accident stops you. Cancel any time.',
    zh: '遇上意外即獲現金賠償，可隨時取消。',
  },
  'insurance.insuranceHub.product.HOME.name': { en: 'Home', zh: '家居' },
  'insurance.insuranceHub.product.HOME.description': {
    en: 'Your belongings, whether you rent or own.',
    zh: '不論租住或自置，家居財物都有保障。',
  },
  'insurance.insuranceHub.product.LIFE.name': { en: 'Life', zh: '人壽' },
  'insurance.insuranceHub.product.LIFE.description': {
    en: 'A lump sum for your family, at a fixed premium.',
    zh: '保費固定，為家人留下一筆保障。',
  },
  'insurance.insuranceHub.product.popular': { en: 'Popular', zh: '熱門' },
  'insurance.insuranceHub.posts.title': { en: 'Tips and news', zh: '保險小知識' },
  'insurance.insuranceHub.disclaimer': {
    en: 'Policies are issued by Ostrel Insurance (Hong Kong) Limited. Kiv Bank is its licensed insurance agent. Insurance is not a deposit.',
    zh: '保單由 Ostrel Insurance (Hong Kong) Limited 承保，Kiv Bank 為其持牌保險代理。保險並非存款。',
  },
});

/**
 * An interface is needed here, as a type alias cannot be merged with declarations from other
 * modules.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
