/*
 * Holds the English and Chinese wording for the policy details and makes its keys known to the
 * type of the translation function. Nothing is exported: components import the module for its
 * effect, which is to run defineTexts. The declaration at the end then carries the same keys into
 * the shared type, so that table and type can't drift apart.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Several keys are put together from data where they are used, so a search for the full key finds
 * no caller. The premium labels end in a payment frequency, the schedule labels in a payment
 * status, the regions in the trip's region and the plan names in "basic", "value" or "max".
 * Renaming such an ending breaks the lookup unless the code that builds it changes as well.
 * Placeholders in braces, such as {amount} and {date}, must keep the same names in both languages;
 * the line break between those two puts the date under the amount.
 */
const texts = defineTexts({
  'insurance.policyDetails.title': { en: 'Your policy', zh: '你的保單' },
  'insurance.policyDetails.mainModule.policyNumber': { en: 'Policy number', zh: '保單編號' },
  'insurance.policyDetails.sumInsured': { en: 'Sum insured', zh: '保額' },
  'insurance.policyDetails.period': { en: 'Period of cover', zh: '保障期' },
  'insurance.policyDetails.holder': { en: 'Policyholder', zh: '保單持有人' },
  'insurance.policyDetails.insurer': { en: 'Insurer', zh: '承保公司' },
  'insurance.policyDetails.renewal': { en: 'Renews automatically', zh: '自動續保' },
  'insurance.policyDetails.payments': { en: 'Payments', zh: '繳付保費' },
  'insurance.policyDetails.premium.MONTHLY': { en: 'Monthly premium', zh: '每月保費' },
  'insurance.policyDetails.premium.YEARLY': { en: 'Yearly premium', zh: '每年保費' },
  'insurance.policyDetails.premium.ONCE': { en: 'Premium', zh: '保費' },
  'insurance.policyDetails.nextPayment': { en: 'Next payment', zh: '下期保費' },
  'insurance.policyDetails.nextPayment.value': { en: '{amount}\n{date}', zh: '{amount}\n{date}' },
  'insurance.policyDetails.schedule.title': { en: 'Payment schedule', zh: '繳費時間表' },
  'insurance.policyDetails.schedule.PAID': { en: 'Paid', zh: '已繳付' },
  'insurance.policyDetails.schedule.DUE': { en: 'Upcoming', zh: '未到期' },
  'insurance.policyDetails.schedule.FAILED': { en: 'Failed', zh: '未能收取' },
  'insurance.policyDetails.changePayment': { en: 'Change how you pay', zh: '更改付款方式' },
  'insurance.policyDetails.emergencyCard': { en: 'Emergency card', zh: '緊急支援卡' },
  'insurance.policyDetails.whatIsCovered': { en: 'What you can claim for', zh: '可索償項目' },
  'insurance.policyDetails.levy': {
    en: 'Premiums include the levy that the Insurance Authority collects on every policy.',
    zh: '保費已包括保險業監管局向每份保單收取的徵費。',
  },
  'insurance.policyDetails.about': { en: 'Details', zh: '保單資料' },
  'insurance.policyDetails.travel.annual': { en: 'Any trip, for a year', zh: '全年多次旅程' },
  'insurance.policyDetails.travel.single': { en: 'Single trip', zh: '單次旅程' },
  'insurance.policyDetails.travel.region.ASIA': { en: 'Asia', zh: '亞洲' },
  'insurance.policyDetails.travel.region.WORLDWIDE': { en: 'Worldwide', zh: '全球' },
  'insurance.policyDetails.travel.travellers': { en: 'Travellers', zh: '受保人' },
  'insurance.policyDetails.travel.addOns': { en: 'Add-ons', zh: '附加保障' },
  'insurance.policyDetails.travel.whereCovered': { en: 'Where you’re covered', zh: '保障地區' },
  'insurance.policyDetails.travel.disclaimer': {
    en: 'Trips must start and end in Hong Kong. Sanctioned countries are never covered.',
    zh: '旅程須由香港出發並返回香港。受制裁國家一律不在保障之列。',
  },
  'insurance.policyDetails.home.address': { en: 'Insured address', zh: '受保地址' },
  'insurance.policyDetails.home.occupancy': { en: 'Occupancy', zh: '居住情況' },
  'insurance.policyDetails.home.floorArea': { en: 'Saleable area', zh: '實用面積' },
  'insurance.policyDetails.home.buildingType': { en: 'Building', zh: '樓宇類別' },
  'insurance.policyDetails.coverageDetails.title': { en: 'What’s covered', zh: '保障範圍' },
  'insurance.policyDetails.coverageDetails.description': {
    en: 'The policy wording has the full terms and limits.',
    zh: '完整條款及賠償上限，請參閱保單條款。',
  },
  'insurance.productsModule.viewPlan': { en: 'View plan', zh: '查看計劃' },
  'insurance.home.activityDetail.planName.basic': { en: 'Basic plan', zh: '基本計劃' },
  'insurance.home.activityDetail.planName.value': { en: 'Value plan', zh: '優選計劃' },
  'insurance.home.activityDetail.planName.max': { en: 'Max plan', zh: '尊尚計劃' },
  'insurance.claimsModule.title': { en: 'Need to claim?', zh: '需要索償？' },
  'insurance.claimsModule.description': { en: 'It takes about five minutes online.', zh: '網上辦理，只需約五分鐘。' },
  'insurance.claimsModule.cta': { en: 'Make a claim', zh: '申請索償' },
  'insurance.claims.disclaimer': {
    en: 'Claims are handled by Ostrel, your insurer.',
    zh: '索償由承保公司 Ostrel 處理。',
  },
});

/**
 * Module augmentation merges with the interface declared in defineTexts, so other modules can add
 * their own keys in the same way.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because all members come from the table through its type. A key added above
  // is therefore known here without a second entry.
  interface Texts extends TextsOf<typeof texts> {}
}
