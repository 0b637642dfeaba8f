/*
 * Defines the English and Chinese wording that insurance screens share, such as product names and
 * policy list headings, and adds its keys to the app's text types.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.common.productName.personalAccident': { en: 'Accident Cushion', zh: '意外保' },
  'insurance.common.productName.travel': { en: 'Travel Pick & Go', zh: '旅遊保' },
  'insurance.common.productName.home': { en: 'Home Cover', zh: '家居保' },
  'insurance.common.productName.life': { en: 'Life Cover', zh: '人壽保' },
  'insurance.common.productOverview': { en: 'At a glance', zh: '產品概覽' },
  'insurance.common.viewAll': { en: 'See all', zh: '查看全部' },
  'insurance.common.viewMore': { en: 'Show more', zh: '顯示更多' },
  'insurance.common.viewLess': { en: 'Show less', zh: '收起' },
  'insurance.common.activePlans': { en: 'Your policies', zh: '你的保單' },
  'insurance.common.currentPolicies': { en: 'Current policies', zh: '現有保單' },
  'insurance.common.pastPlans': { en: 'Past policies', zh: '過往保單' },
  'insurance.common.policyEndDate': { en: 'Cover ends', zh: '保障終止日' },
});

/**
 * Merges the keys above into the global Texts interface, so a new entry in the object is typed
 * without a second declaration. Removing this block would take these keys out of that type.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
