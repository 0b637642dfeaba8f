/*
 * Holds the texts of the traveller counters and of the problems a group of travellers can have, in
 * English and Chinese.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The ages in the group subtitles are written out and not filled in, so a change to the age groups
 * has to be repeated here in both languages: 17 reads as a child, 69 as an adult and 70 as a
 * senior. {max}, {age} and {group} come from the caller; with Adults as the group, the plus button
 * reads 'Adults: one more'.
 */
const texts = defineTexts({
  'insurance.travel.numberOfTravelers.title': { en: 'Who’s going?', zh: '有多少人同行？' },
  'insurance.travel.numberOfTravelers.subtitle': {
    en: 'Up to {max} people, by their age on the first day of cover.',
    zh: '最多 {max} 人，年齡以保障生效日計算。',
  },
  'insurance.travel.numberOfTravelers.ADULT.title': { en: 'Adults', zh: '成人' },
  'insurance.travel.numberOfTravelers.ADULT.subtitle': { en: '18 to 69', zh: '18 至 69 歲' },
  'insurance.travel.numberOfTravelers.CHILD.title': { en: 'Children', zh: '兒童' },
  'insurance.travel.numberOfTravelers.CHILD.subtitle': { en: 'Under 18', zh: '18 歲以下' },
  'insurance.travel.numberOfTravelers.SENIOR.title': { en: 'Seniors', zh: '長者' },
  'insurance.travel.numberOfTravelers.SENIOR.subtitle': { en: '70 and over', zh: '70 歲或以上' },
  'insurance.travel.numberOfTravelers.more': { en: '{group}: one more', zh: '增加一名{group}' },
  'insurance.travel.numberOfTravelers.fewer': { en: '{group}: one fewer', zh: '減少一名{group}' },

  'insurance.travel.partyProblem.nobody': { en: 'Add at least one traveller.', zh: '請加入最少一名旅客。' },
  'insurance.travel.partyProblem.tooOld': {
    en: 'Annual cover is for travellers aged {age} or under. A single trip has no age limit.',
    zh: '全年計劃只適用於 {age} 歲或以下的旅客，單次旅程則不設年齡上限。',
  },
  'insurance.travel.partyProblem.childAlone': {
    en: 'Children under 12 need an adult on the same policy.',
    zh: '12 歲以下兒童須與成人投保同一份保單。',
  },
  'insurance.travel.partyProblem.twice': {
    en: 'Two travellers have the same identity document.',
    zh: '有兩名旅客的身份證明文件相同。',
  },
});

/**
 * Makes the keys known to the compiler wherever Texts is used.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
