/*
 * Defines the English and Chinese texts of the region choice and adds their keys to the type that
 * `t` checks.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * ASIA and WORLDWIDE in the keys must match the region values, from which the keys are built. The
 * names in braces must be the same in both languages, though their place may differ: Chinese opens
 * its second sentence with `{sanctionedCountries}`.
 */
const texts = defineTexts({
  'insurance.travel.regionSelectModule.title': { en: 'Where are you going?', zh: '你會前往哪裏？' },
  'insurance.travel.regionSelectModule.subtitle': {
    en: 'Choose the region that takes in every stop. We can’t cover {sanctionedCountries}.',
    zh: '請選擇涵蓋所有目的地的地區。{sanctionedCountries}不在保障範圍內。',
  },
  'insurance.travel.regionSelectModule.sanctionedCountries': { en: 'sanctioned countries', zh: '受制裁國家' },
  'insurance.travel.regionSelectModule.ASIA.title': { en: 'Asia', zh: '亞洲' },
  'insurance.travel.regionSelectModule.ASIA.subtitle': {
    en: 'Japan, Korea, Thailand and more',
    zh: '日本、韓國、泰國等地',
  },
  'insurance.travel.regionSelectModule.WORLDWIDE.title': { en: 'Worldwide', zh: '全球' },
  'insurance.travel.regionSelectModule.WORLDWIDE.subtitle': { en: 'Asia and everywhere beyond', zh: '亞洲及世界各地' },
  'insurance.travel.regionSelectModule.numberOfCountries': { en: '{count} places', zh: '{count} 個目的地' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
