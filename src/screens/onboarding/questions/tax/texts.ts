/*
 * Registers the English and Chinese wording of the birthplace and tax questions under flat, dotted
 * keys. Screens import this module for its side effect and then look the texts up by key through
 * the translation hook.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Placeholders in braces must keep the same name in both languages, as the caller fills them by
 * name: TaxFields passes number as index + 1, so the second row reads 'Tax residency 2'.
 */
const texts = defineTexts({
  'onboarding.birthplace.title': { en: 'Where are you from?', zh: '你來自哪裏？' },
  'onboarding.birthplace.description': {
    en: 'The law requires us to ask this of every customer.',
    zh: '根據法例，我們須向每位客戶收集以下資料。',
  },
  'onboarding.birthplace.country': { en: 'Country or region of birth', zh: '出生國家或地區' },
  'onboarding.birthplace.usPerson': { en: 'Are you a US person?', zh: '你是否美國人士？' },
  'onboarding.birthplace.usPerson.explanation': {
    en: 'A US person is a US citizen, a green card holder or anyone else who is resident in the US for tax.',
    zh: '美國人士指美國公民、綠卡持有人或其他美國稅務居民。',
  },
  'onboarding.tax.title': { en: 'Where are you a tax resident?', zh: '你是哪裏的稅務居民？' },
  'onboarding.tax.description': {
    en: 'Usually where you live or work. Please list every place.',
    zh: '一般指你居住或工作的地方，請全部列出。',
  },
  'onboarding.tax.first': { en: 'Main tax residency', zh: '主要稅務居民身份' },
  'onboarding.tax.further': { en: 'Tax residency {number}', zh: '稅務居民身份 {number}' },
  'onboarding.tax.add': { en: 'Add another tax residency', zh: '加入其他稅務居民身份' },
  'onboarding.tax.placeOfBirthReason': {
    en: 'With more than one tax residency, we also need to know where you were born.',
    zh: '如有多於一個稅務居民身份，我們亦需要你的出生地。',
  },
  'onboarding.nationalitiesTax.title': { en: 'Nationality and tax', zh: '國籍及稅務' },
});

/**
 * Merges these keys into the shared Texts interface at compile time, derived from the object
 * above, so a new entry needs no second listing.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
