/*
 * Defines the English and Chinese labels for the occupation form and for the ranges of years.
 * `useYearRangeTranslationMap` imports the module for its effect alone and then reads the texts by
 * key. Both languages sit side by side under one key, so a new label is added in a single place.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The ranges are worded in whole years: one to less than five reads as 1 to 4 years, and the next
 * begins at 5. The Chinese labels for company and job title ask for English, which matches the
 * validator on those fields.
 */
const texts = defineTexts({
  'common.occupation.status': { en: 'Employment status', zh: '就業狀況' },
  'common.occupation.sector': { en: 'Industry', zh: '行業' },
  'common.occupation.subtype': { en: 'Type of business', zh: '業務類別' },
  'common.occupation.companyOrEmployer': { en: 'Company or employer', zh: '公司或僱主名稱（英文）' },
  'common.occupation.jobTitle': { en: 'Job title', zh: '職位（英文）' },
  'common.occupation.employmentLocation': { en: 'Where you work (optional)', zh: '工作地點（選填）' },
  'common.occupation.yearsOfExperience': { en: 'Years of work experience', zh: '工作年資' },
  'common.occupation.income': { en: 'Average monthly income', zh: '平均每月入息' },
  'common.occupation.income.hint': {
    en: 'Before tax, with regular bonuses and allowances.',
    zh: '以稅前計算，包括固定花紅及津貼。',
  },
  'common.occupation.schoolName': { en: 'School', zh: '學校名稱' },
  'common.occupation.studyLocation': { en: 'Where you study', zh: '就讀地點' },
  'common.occupation.graduationYear': { en: 'Expected year of graduation', zh: '預計畢業年份' },
  'common.occupation.yearRange.lessThanOne': { en: 'Less than 1 year', zh: '少於 1 年' },
  'common.occupation.yearRange.oneToFive': { en: '1 to 4 years', zh: '1 至 4 年' },
  'common.occupation.yearRange.fiveToTen': { en: '5 to 9 years', zh: '5 至 9 年' },
  'common.occupation.yearRange.tenOrMore': { en: '10 years or more', zh: '10 年或以上' },
});

/**
 * Declaration merging adds the keys above to the shared `Texts` type, so they need no second list.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
