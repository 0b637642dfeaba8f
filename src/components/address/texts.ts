/*
 * Holds the English and Chinese wording of the address form: placeholders, the way between
 * searching and typing, the question about a missing flat and floor, and the error messages. The
 * module exports nothing. It is imported for its effect, as `useUnitQuestion` does, so that
 * `defineTexts` runs with these texts and their keys join the shared type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some entries share their English but not their Chinese: `address` and `overseasAddress` both
 * read "Address", yet the Chinese of the latter asks for English, as does that of
 * `buildingAndStreet`. Merging them by their English wording would lose that.
 */
const texts = defineTexts({
  'common.placeholders.country': { en: 'Country or region', zh: '國家或地區' },
  'common.placeholders.province': { en: 'Province', zh: '省份' },
  'common.placeholders.city': { en: 'City', zh: '城市' },
  'common.placeholders.district': { en: 'District', zh: '地區' },
  'common.placeholders.flat': { en: 'Flat', zh: '室' },
  'common.placeholders.floor': { en: 'Floor', zh: '樓層' },
  'common.placeholders.block': { en: 'Block (optional)', zh: '座（選填）' },
  'common.placeholders.address': { en: 'Address', zh: '地址' },
  'common.placeholders.overseasAddress': { en: 'Address', zh: '地址（英文）' },
  'common.placeholders.buildingAndStreet': { en: 'Building and street', zh: '大廈及街道（英文）' },
  'common.placeholders.postcode': { en: 'Postal code', zh: '郵政編碼' },
  'common.placeholders.optionalPostcode': { en: 'Postal code (optional)', zh: '郵政編碼（選填）' },

  'common.addressGroup.china.bubble.label': {
    en: 'Give the full address, down to the room. Chinese or English is fine.',
    zh: '請填寫包括門牌號碼的完整地址，中英文均可。',
  },
  'common.addressGroup.search': { en: 'Building, estate or street', zh: '大廈、屋苑或街道' },
  'common.addressGroup.notListed': { en: 'Can’t find your address?', zh: '找不到你的地址？' },
  'common.addressGroup.enterManually': { en: 'Enter the address yourself', zh: '自行輸入地址' },
  'common.addressGroup.searchInstead': { en: 'Search for the address instead', zh: '改為搜尋地址' },
  'common.addressGroup.noUnit.title': { en: 'No flat or floor?', zh: '沒有填寫室及樓層？' },
  'common.addressGroup.noUnit.description': {
    en: 'Without them, your card and letters may not reach you.',
    zh: '如欠缺這些資料，你的卡及信件或未能送達。',
  },
  'common.addressGroup.noUnit.add': { en: 'Add them', zh: '補充資料' },
  'common.addressGroup.noUnit.goOn': { en: 'My address has none', zh: '此地址沒有室及樓層' },
  'common.addressGroup.errors.tooLong': { en: 'This is too long. Please shorten it.', zh: '內容太長，請縮短。' },
  'common.addressGroup.errors.symbols': { en: 'Please leave out special symbols', zh: '請不要使用特殊符號' },
  'common.addressGroup.errors.poBox': {
    en: 'We can’t accept a PO box. Please give a street address.',
    zh: '我們不接受郵政信箱，請提供街道地址。',
  },
  'common.addressGroup.errors.chinaPostcode': { en: 'Please enter all 6 digits', zh: '請輸入 6 位數字' },
});

/**
 * Merges the keys above into the shared `Texts` interface, next to those other modules add in the
 * same way. The import at the top makes this an addition to the module's types, not a declaration
 * that replaces them.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
