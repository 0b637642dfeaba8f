/*
 * Defines the English and Chinese texts for the plan cards, plan names and benefits, and adds
 * their keys to the type that `t` checks. Modules that use them import this one for its effect
 * alone, so that the texts are defined before they are looked up.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Many keys are put together in code from a tier name or a benefit's `name`, so a search for the
 * whole key may find no use of it. Renaming one means changing the tier names or the benefit table
 * too. The discounts are fixed wording: a new rate has to be entered in both languages, and
 * Chinese states the part still paid, so 15% off is 85 折 and 20% off is 8 折.
 */
const texts = defineTexts({
  'insurance.travel.planName.basic': { en: 'Basic', zh: '基本計劃' },
  'insurance.travel.planName.value': { en: 'Value', zh: '優選計劃' },
  'insurance.travel.planName.max': { en: 'Max', zh: '尊尚計劃' },
  'insurance.travel.planName.generic': { en: 'Travel plan', zh: '旅遊計劃' },
  'insurance.travel.planSelectModule.subtitle': {
    en: 'Limits are for each traveller and trip.',
    zh: '保額以每名旅客每次旅程計算。',
  },
  'insurance.travel.planSelectModule.footerButton': { en: 'See all benefits', zh: '查看所有保障' },
  'insurance.travel.planSelectItem.basic.description': {
    en: 'The essentials, for a short hop.',
    zh: '基本保障，適合短途旅程。',
  },
  'insurance.travel.planSelectItem.value.description': {
    en: 'More room for things going wrong.',
    zh: '保額更高，應付更多突發情況。',
  },
  'insurance.travel.planSelectItem.max.description': {
    en: 'Our highest limits, for big trips.',
    zh: '最高保額，適合長途旅程。',
  },
  'insurance.travel.planSelectItem.pricing': { en: 'for everybody, whole trip', zh: '所有旅客全程合計' },
  'insurance.travel.annual.planSelectItem.pricing': { en: 'for everybody, a year', zh: '所有旅客全年合計' },
  'insurance.travel.planSelectItem.basic.discount': { en: '10% off', zh: '9 折' },
  'insurance.travel.planSelectItem.value.discount': { en: '15% off', zh: '85 折' },
  'insurance.travel.planSelectItem.max.discount': { en: '20% off', zh: '8 折' },
  'insurance.travel.annual.planSelectItem.basic.discount': { en: '15% off', zh: '85 折' },
  'insurance.travel.annual.planSelectItem.value.discount': { en: '20% off', zh: '8 折' },
  'insurance.travel.annual.planSelectItem.max.discount': { en: '25% off', zh: '75 折' },

  'insurance.travel.benefits.title': { en: 'What’s covered', zh: '保障範圍' },
  'insurance.travel.benefits.medical': { en: 'Medical expenses', zh: '醫療費用' },
  'insurance.travel.benefits.cancellation': { en: 'Trip cancellation', zh: '取消旅程' },
  'insurance.travel.benefits.baggage': { en: 'Baggage', zh: '行李' },
  'insurance.travel.benefits.delay': { en: 'Travel delay', zh: '旅程延誤' },
  'insurance.travel.benefits.accident': { en: 'Personal accident', zh: '人身意外' },
  'insurance.travel.benefits.evacuation': { en: 'Emergency evacuation', zh: '緊急醫療運送' },
  'insurance.travel.benefits.liability': { en: 'Personal liability', zh: '個人責任' },
  'insurance.travel.benefits.documents': { en: 'Lost travel documents', zh: '遺失旅行證件' },
});

/**
 * Affects types alone. Without it the compiler would not know these keys.
 */
declare module '#/core/texts/defineTexts' {
  // Interfaces of the same name merge, so this adds to the keys from other text modules instead of
  // replacing them.
  interface Texts extends TextsOf<typeof texts> {}
}
