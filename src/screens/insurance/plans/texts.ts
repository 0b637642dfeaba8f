/*
 * Defines the texts of the plan components in English and Chinese and adds their keys to the
 * shared Texts type. Modules that use them import this one for its effect alone, as PlanSelectItem
 * does.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The planSelectState keys are put together from parts in usePlanSelectContentMapping, so a search
 * for a whole key can miss its use.
 */
const texts = defineTexts({
  'insurance.plans.tier.basic': { en: 'Basic', zh: '基本' },
  'insurance.plans.tier.value': { en: 'Value', zh: '優選' },
  'insurance.plans.tier.max': { en: 'Max', zh: '尊尚' },
  'insurance.plans.recommended': { en: 'Recommended', zh: '推薦' },
  'insurance.plans.frequency.monthly': { en: 'a month', zh: '每月' },
  'insurance.plans.frequency.yearly': { en: 'a year', zh: '每年' },
  'insurance.plans.coverage': { en: 'What’s covered', zh: '保障範圍' },
  'insurance.plans.coverageLimit': { en: 'Up to', zh: '最高賠償額' },
  'insurance.plans.otherCoverage': { en: 'Also included', zh: '其他保障' },
  'insurance.plans.previous': { en: 'Previous plan', zh: '上一個計劃' },
  'insurance.plans.next': { en: 'Next plan', zh: '下一個計劃' },
  'insurance.common.planSelectState.available': { en: 'Select', zh: '選擇' },
  'insurance.common.planSelectState.unavailable': { en: 'Unavailable', zh: '不可選擇' },
  'insurance.common.planSelectState.current': { en: 'Your plan', zh: '現有計劃' },
  'insurance.planSelectModule.title': { en: 'Choose your plan', zh: '選擇你的計劃' },
  'insurance.planSelectModule.subtitle': { en: 'Pay monthly, and cancel any time.', zh: '按月繳費，隨時取消。' },
  'insurance.planSelectModule.footerButton': { en: 'Compare plans', zh: '比較計劃' },
});

/**
 * The interface merges with what other modules declare, and takes its keys from the object above,
 * so a new text needs no second entry.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
