/*
 * Holds the English and Chinese wording of four selling points for home insurance, and hands it to
 * defineTexts when the module loads. Code that shows the wording therefore imports this module for
 * its effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The item numbers 1 to 4 are half of a contract: useHomeInsuranceProductOverviews builds its keys
 * from the same numbers, so an item added or dropped here needs the same change there.
 */
const texts = defineTexts({
  'insurance.home.overviews.items.1.title': { en: 'Your belongings, covered', zh: '保障家居財物' },
  'insurance.home.overviews.items.1.description': {
    en: 'Furniture, appliances and valuables, against fire, flood, typhoon and theft.',
    zh: '傢俬、電器及貴重物品因火災、水浸、颱風或盜竊受損，均獲保障。',
  },
  'insurance.home.overviews.items.2.title': { en: 'For the whole household', zh: '全家受保' },
  'insurance.home.overviews.items.2.description': {
    en: 'Includes the family who live with you, and what you may owe to others after an accident.',
    zh: '保障同住家人，以及因意外而須對他人承擔的法律責任。',
  },
  'insurance.home.overviews.items.3.title': { en: 'Made for Hong Kong homes', zh: '為香港家居而設' },
  'insurance.home.overviews.items.3.description': {
    en: 'For tenants, owners and landlords, in a high-rise or a village house.',
    zh: '不論租客、自住業主或出租業主，多層大廈或村屋均可投保。',
  },
  'insurance.home.overviews.items.4.title': { en: 'Help around the clock', zh: '24 小時支援' },
  'insurance.home.overviews.items.4.description': {
    en: 'One call finds you a locksmith, plumber or electrician, day or night.',
    zh: '一個電話，日夜為你轉介鎖匠、水喉匠或電工。',
  },
});

/**
 * Merging the keys into the shared interface lets the compiler check them.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
