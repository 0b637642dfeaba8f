/** Bands of square feet, both ends included. */
export const SaleableFloorArea = {
  SF_0_400: 'SF_0_400',
  SF_401_560: 'SF_401_560',
  SF_561_800: 'SF_561_800',
  SF_801_1200: 'SF_801_1200',
  SF_1201_1600: 'SF_1201_1600',
  SF_1601_2000: 'SF_1601_2000',
  SF_2001_2400: 'SF_2001_2400',
} as const;
/**
 * The type shares its name with the object above. Keys and values are spelled alike, so `keyof`
 * also describes the values.
 */
export type SaleableFloorArea = keyof typeof SaleableFloorArea;

/**
 * The product page lists these with `Object.values`, so the order here is the order on screen.
 */
export const OccupancyType = { TENANT: 'TENANT', OWNER_OCCUPIED: 'OWNER_OCCUPIED', LANDLORD: 'LANDLORD' } as const;
export type OccupancyType = keyof typeof OccupancyType;

export const BuildingType = {
  MULTI_STOREY: 'MULTI_STOREY',
  VILLAGE_HOUSE: 'VILLAGE_HOUSE',
  SEMI_DETACHED: 'SEMI_DETACHED',
} as const;
export type BuildingType = keyof typeof BuildingType;

export type HomeInsuranceAddress = {
  flat: string;
  floor: string;
  /** The building and the street. */
  address: string;
  district: string;
  region: string;
  /**
   * An upper-case two-letter code, such as `HK`.
   */
  countryCodeISO2: string;
};
