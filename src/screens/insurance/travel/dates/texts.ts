import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.travel.dateRangeSelectModule.title': { en: 'When are you travelling?', zh: '你何時出發？' },
  'insurance.travel.dateRangeSelectModule.subtitle': {
    en: 'Pick the day you leave Hong Kong, then the day you’re back. Buy before you leave.',
    zh: '先選離港日期，再選回港日期。請於出發前投保。',
  },
  'insurance.travel.dateRangeSelectModule.subtitle.annualTravel': {
    en: 'Pick the first day. Every trip of up to 90 days that starts from then on is covered for a year.',
    zh: '選擇生效日期。其後一年內出發、每次不超過 90 日的旅程均受保障。',
  },
  'insurance.travel.travelDurationType.singleTrip': { en: 'Single trip', zh: '單次旅程' },
  'insurance.travel.travelDurationType.annualPlan': { en: 'Annual plan', zh: '全年計劃' },
  'insurance.travel.coveragePeriodDisplay.title': { en: 'Period of cover', zh: '保障期' },
  'insurance.travel.coveragePeriodDisplay.days': { en: '{duration}-day trip', zh: '{duration} 日旅程' },
  'insurance.travel.coveragePeriodDisplay.year': { en: '{duration} year', zh: '{duration} 年' },
  'insurance.travel.coveragePeriodDisplay.year.autoRenewal': {
    en: '{duration} year, renews automatically',
    zh: '{duration} 年，自動續保',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
