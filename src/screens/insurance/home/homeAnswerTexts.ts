/*
 * Holds the English and Chinese wording for the answers on occupancy, floor area and building
 * type. Screens that show these answers import the module for its effect alone, without naming an
 * export.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Each key ends in the answer's own value, because callers build keys such as
 * insurance.home.floorArea.SF_0_400 from it. A new or renamed answer needs a matching key here.
 */
const texts = defineTexts({
  'insurance.home.occupancy.TENANT': { en: 'Tenant', zh: '租客' },
  'insurance.home.occupancy.OWNER_OCCUPIED': { en: 'Owner-occupier', zh: '自住業主' },
  'insurance.home.occupancy.LANDLORD': { en: 'Landlord', zh: '出租業主' },

  'insurance.home.floorArea.SF_0_400': { en: 'Up to 400 sq ft', zh: '400 平方呎或以下' },
  'insurance.home.floorArea.SF_401_560': { en: '401–560 sq ft', zh: '401 至 560 平方呎' },
  'insurance.home.floorArea.SF_561_800': { en: '561–800 sq ft', zh: '561 至 800 平方呎' },
  'insurance.home.floorArea.SF_801_1200': { en: '801–1,200 sq ft', zh: '801 至 1,200 平方呎' },
  'insurance.home.floorArea.SF_1201_1600': { en: '1,201–1,600 sq ft', zh: '1,201 至 1,600 平方呎' },
  'insurance.home.floorArea.SF_1601_2000': { en: '1,601–2,000 sq ft', zh: '1,601 至 2,000 平方呎' },
  'insurance.home.floorArea.SF_2001_2400': { en: '2,001–2,400 sq ft', zh: '2,001 至 2,400 平方呎' },

  'insurance.home.buildingType.MULTI_STOREY': { en: 'Multi-storey building', zh: '多層大廈' },
  'insurance.home.buildingType.VILLAGE_HOUSE': { en: 'Village house', zh: '村屋' },
  'insurance.home.buildingType.SEMI_DETACHED': { en: 'Detached or semi-detached house', zh: '獨立屋或半獨立屋' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
