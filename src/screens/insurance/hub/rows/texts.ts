/*
 * Holds the wording of policy rows in English and Chinese: plan names, the sentence about the
 * period and the status words. Many of the keys are put together at run time from a product, tier
 * or status name, so a search for the full key may not find where it is used.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * For example, the name "travel" and the tier name "max" give
 * "insurance.policyList.travel.plan.maxPlan", shown as "Max plan". Placeholders such as {date} and
 * {plan} must keep the names that callers pass, in both languages.
 */
const texts = defineTexts({
  'insurance.policyList.life.plan': { en: '{plan} plan', zh: '{plan}' },
  'insurance.policyList.personalAccident.plan.basicPlan': { en: 'Basic plan', zh: '基本計劃' },
  'insurance.policyList.personalAccident.plan.valuePlan': { en: 'Value plan', zh: '優選計劃' },
  'insurance.policyList.personalAccident.plan.maxPlan': { en: 'Max plan', zh: '尊尚計劃' },
  'insurance.policyList.travel.plan.basicPlan': { en: 'Basic plan', zh: '基本計劃' },
  'insurance.policyList.travel.plan.valuePlan': { en: 'Value plan', zh: '優選計劃' },
  'insurance.policyList.travel.plan.maxPlan': { en: 'Max plan', zh: '尊尚計劃' },
  'insurance.policyList.home.plan.basicPlan': { en: 'Basic plan', zh: '基本計劃' },
  'insurance.policyList.home.plan.valuePlan': { en: 'Value plan', zh: '優選計劃' },
  'insurance.policyList.home.plan.maxPlan': { en: 'Max plan', zh: '尊尚計劃' },
  'insurance.policyList.until': { en: 'Until {date}', zh: '保障至 {date}' },
  'insurance.policyList.renews': { en: 'Renews after {date}', zh: '{date}後自動續保' },
  'insurance.policyList.from': { en: 'From {date}', zh: '{date}起生效' },
  'insurance.policyList.ended': { en: 'Ended {date}', zh: '已於 {date}終止' },
  'insurance.policyList.applied': { en: 'Applied {date}', zh: '於 {date}申請' },
  'insurance.policyList.status.inReview': { en: 'In review', zh: '審核中' },
  'insurance.policyList.status.active': { en: 'Active', zh: '生效中' },
  'insurance.policyList.status.upcoming': { en: 'Upcoming', zh: '即將生效' },
  'insurance.policyList.status.overdue': { en: 'Overdue', zh: '保費逾期' },
  'insurance.policyList.status.ending': { en: 'Ending', zh: '即將終止' },
  'insurance.policyList.status.lapsed': { en: 'Lapsed', zh: '已失效' },
  'insurance.policyList.status.cancelled': { en: 'Cancelled', zh: '已取消' },
  'insurance.policyList.status.expired': { en: 'Expired', zh: '已終止' },
  'insurance.policyList.status.rejected': { en: 'Declined', zh: '未獲批' },
  'insurance.policyList.status.failed': { en: 'Failed', zh: '未成功' },
});

/**
 * The merged interface is what lets the compiler compare those assembled keys with the ones
 * defined above, so renaming a key shows up as a type error at its use.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
