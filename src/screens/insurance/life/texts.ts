/*
 * Defines the English and Chinese texts for life cover, keyed by dotted names, and adds their
 * types to the app-wide Texts interface so that the compiler knows these keys. It exports nothing:
 * it is imported for its side effect.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together at run time, so a search for the full key finds no use: the presenter
 * builds overview.sum.line1 from the name sum, and the drawers choose between confirm.health and
 * confirm.healthOfNonSmoker. The offer's term fills {years}, so 10 reads "10 years from today".
 * The figures in the overview texts are fixed and do not follow the quotes.
 */
const texts = defineTexts({
  'insurance.life.name': { en: 'Life Cover', zh: '人壽保' },
  'insurance.life.preTitle': { en: 'For those who count on you', zh: '守護你最重視的人' },
  'insurance.life.subtitle': {
    en: 'A lump sum for your family, at a price that stays put for ten years.',
    zh: '為家人留下一筆保障，保費十年不變。',
  },
  'insurance.life.smoker': { en: 'I smoke', zh: '我有吸煙習慣' },
  'insurance.life.smoker.description': {
    en: 'Tobacco or vapes, in the last 12 months',
    zh: '過去 12 個月內曾吸煙或電子煙',
  },
  'insurance.life.benefit.death': { en: 'Death benefit', zh: '身故賠償' },
  'insurance.life.overview.title': { en: 'At a glance', zh: '計劃概覽' },
  'insurance.life.overview.sum.line1': { en: 'Lump sum up to', zh: '一筆過賠償高達' },
  'insurance.life.overview.sum.line2': { en: '2,000,000 HKD', zh: '2,000,000 HKD' },
  'insurance.life.overview.premium.line1': { en: 'Premium fixed for', zh: '保費鎖定' },
  'insurance.life.overview.premium.line2': { en: '10 years', zh: '10 年' },
  'insurance.life.overview.medical.line1': { en: 'No medical', zh: '毋須驗身' },
  'insurance.life.overview.medical.line2': { en: 'One health statement', zh: '只需一項健康聲明' },
  'insurance.life.overview.age.line1': { en: 'Apply at age', zh: '投保年齡' },
  'insurance.life.overview.age.line2': { en: '18 to 60', zh: '18 至 60 歲' },
  'insurance.life.premium': { en: 'Premium', zh: '保費' },
  'insurance.life.confirm.title': { en: 'Check your cover', zh: '核對保障內容' },
  'insurance.life.confirm.plan': { en: 'Plan', zh: '計劃' },
  'insurance.life.confirm.term': { en: 'Cover', zh: '保障期' },
  'insurance.life.confirm.term.value': { en: '{years} years from today', zh: '即日起 {years} 年' },
  'insurance.life.confirm.smoker': { en: 'Smoker', zh: '吸煙者' },
  'insurance.life.confirm.breakdown': { en: 'What you pay', zh: '保費詳情' },
  'insurance.life.confirm.premium': { en: 'Today, then monthly', zh: '今日及其後每月' },
  'insurance.life.confirm.healthOfNonSmoker': {
    en: 'I have not smoked or vaped in the last 12 months. In the last 5 years I have not had cancer, a stroke, or a disease of the heart, liver or kidneys.',
    zh: '過去 12 個月內，我未曾吸煙或使用電子煙。過去 5 年內，我未曾患上癌症、中風、心臟病、肝病或腎病。',
  },
  'insurance.life.confirm.health': {
    en: 'In the last 5 years I have not had cancer, a stroke, or a disease of the heart, liver or kidneys.',
    zh: '過去 5 年內，我未曾患上癌症、中風、心臟病、肝病或腎病。',
  },
});

declare module '#/core/texts/defineTexts' {
  // Declaration merging needs an interface, which is why this one has an empty body; a type alias
  // could not add to Texts.
  interface Texts extends TextsOf<typeof texts> {}
}
